/*
 * Lays out the guild donation popup: donation cards on top, then today's activity with reward
 * boxes along a bar. The tip bubble starts inactive and holds one prize list that serves all
 * boxes.
 */
import { prefab } from '#engine'
import { GuildBuildView } from '#game/play/guild/GuildBuildView'
import { GuildDonateCell } from '#game/play/guild/GuildDonateCell'
import {
  Area,
  Bubble,
  Button,
  Cell,
  costCell,
  FullList,
  Heading,
  ItemSpot,
  itemCell,
  Milestones,
  Popup,
  Row,
  skin,
  Text,
} from '#kit'

/**
 * Three cards with two gaps of 16 take 3 × 264 + 32 = 824.
 */
const offer = prefab(GuildDonateCell, view => (
  <Area width={264} height={480} add={[skin('row')]}>
    <Text ref={view.labName} look="heading" size={32} top={24} centerX={0} />
    <ItemSpot node={view.ctn} top={88} centerX={0} />
    <Text ref={view.labGain} look="note" top={248} centerX={0} />
    <Cell of={costCell} ref={view.cost} bottom={128} centerX={0} />
    <Button node={view.btnDonate} size="small" bottom={28} centerX={0}>
      捐献
    </Button>
  </Area>
))

/**
 * The four steps are written here, not read from the view, so new activity thresholds must be
 * entered here too, with view.boxes kept in the same order.
 */
export default prefab(GuildBuildView, view => (
  <Popup title="协会建设" close={view.btnClose}>
    <FullList ref={view.list} cell={offer} gap={16} />
    <Text ref={view.labTimes} look="note" />
    <Heading>今日活跃</Heading>
    <Row gap={12}>
      <Text look="note">协会今日活跃度</Text>
      <Text ref={view.labActive} look="number" />
    </Row>
    <Area width={640} height={140}>
      <Milestones ref={view.progress} steps={[60, 120, 200, 300]} boxes={view.boxes} width={640} />
      <Bubble node={view.tip} arrow="down" flow="row" active={false} y={168}>
        <FullList ref={view.prizes} cell={itemCell} gap={12} />
      </Bubble>
    </Area>
    <Button node={view.btnLog} kind="quiet">
      协会日志
    </Button>
  </Popup>
))
