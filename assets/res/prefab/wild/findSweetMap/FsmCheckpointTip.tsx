/*
 * Presents a checkpoint before it is played: the place with its enemy, three star conditions, the
 * first-clear rewards, and the way in. The title is a field of the view instead of a fixed text,
 * so the view names the checkpoint. The reward and condition slots are fixed in number and filled
 * by index.
 */
import { Mask, prefab, use } from '#engine'
import { FsmCheckpointTipCell } from '#game/play/wild/findSweetMap/FsmCheckpointTipCell'
import { FsmCheckpointTipView } from '#game/play/wild/findSweetMap/FsmCheckpointTipView'
import {
  Area,
  Button,
  Cell,
  CloseHint,
  Column,
  Effect,
  Frame,
  Image,
  ItemSpot,
  Popup,
  press,
  Row,
  skin,
  Tag,
  Text,
} from '#kit'
import { StarLine } from '../../../wild/starCondition'

/**
 * Number of reward slots that are always built. Four need 4 * 144 + 3 * 20 = 636 and fit the width
 * of 848; a checkpoint with fewer rewards leaves slots for the view to deal with.
 */
const REWARDS = 4
/**
 * Shared width of the picture and the bottom area, so that their edges line up.
 */
const WIDTH = 848

/**
 * The veil with its tick covers the whole item and has its own node, so the cell can mark a reward
 * without touching the item below.
 */
const rewardCell = prefab(FsmCheckpointTipCell, view => (
  <Area width={144} height={144} add={[press()]}>
    <ItemSpot node={view.ctn} />
    <Area node={view.mask} width={144} height={144} add={[skin('veil')]}>
      <Frame frame="tick" width={72} height={72} />
    </Area>
  </Area>
))

/**
 * The picture is 1884 high in a window of 420, so the mask is what keeps the rest from covering
 * the popup. `y` picks the strip that shows, and changing the window's height alone would widen it
 * at both ends. The button and the 完美通关 tag share one area, so the view should show one or the
 * other.
 */
export default prefab(FsmCheckpointTipView, view => (
  <Popup title={view.labTitle}>
    <Area width={WIDTH} height={420} add={[use(Mask)]}>
      {/* A strip of the place: where the ground meets what stands behind it. */}
      <Image ref={view.place} width={WIDTH} height={1884} y={-395} />
      <Area y={-170} scale={2}>
        <Effect ref={view.enemy} />
      </Area>
      <Tag ref={view.labPower} color="#7a4222" left={20} top={20} />
    </Area>
    <Column cross="start" gap={8}>
      {[0, 1, 2].map(index => (
        <StarLine condition={view.conditions[index]!} />
      ))}
    </Column>
    <Text look="heading">【首通奖励】</Text>
    <Row gap={20} height={144}>
      {Array.from({ length: REWARDS }, (_, index) => (
        <Cell of={rewardCell} ref={view.rewards[index]!} width={144} height={144} />
      ))}
    </Row>
    <Area width={WIDTH} height={120}>
      <Button node={view.btnChallenge} size="large">
        挑战
      </Button>
      <Tag node={view.perfect} color="#e08a1e">
        完美通关
      </Tag>
    </Area>
    <CloseHint />
  </Popup>
))
