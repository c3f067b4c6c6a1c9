/*
 * Lays out the badge synthesis page: five material slots in a circle around the target, a round
 * gauge at the side, the price and buttons, and the list of badges to choose from. Slot positions
 * are computed, while the rest is placed by fixed offsets from the top. The view receives slots
 * and icons as parallel arrays, so the same index must mean the same slot in both.
 */
import { type LayoutNode, prefab, Sprite, use } from '#engine'
import { NativeImg } from '#game/base/ui/comp/NativeImg'
import { BadgeSynthesisCell } from '#game/play/manor/institute/badge/BadgeSynthesisCell'
import { BadgeSynthesisView } from '#game/play/manor/institute/badge/BadgeSynthesisView'
import {
  Area,
  Button,
  Cell,
  Column,
  costCell,
  Effect,
  Empty,
  Frame,
  Image,
  ItemSpot,
  List,
  press,
  RedDot,
  RoundButton,
  Row,
  skin,
  Text,
} from '#kit'
import { badgeMaterial } from '../../../../bag/badgeMaterial'
import { rewardLine } from '../../../../manor/building'

/**
 * Sets both the number of slots drawn and the angle between them, 360 / 5 = 72 degrees. The view's
 * arrays need as many entries.
 */
const SLOTS = 5
/**
 * A slot reaches 216 + 144 / 2 = 288 from the centre, just inside the 300 that the 600 wide area
 * allows.
 */
const RADIUS = 216
const SLOT = 144
/**
 * Used for the gauge's dim track and for its fill, so the two shapes coincide.
 */
const RING = 'img/master/vehicle/ring'

/** On a circle, the first one above. */
function place(index: number): { x: number; y: number } {
  // Starts at 90 degrees and subtracts, so the slots run clockwise. Index 0 gives (0, 216), index
  // 1 at 18 degrees gives (205, 67), and index 2 at -54 degrees gives (127, -175).
  const angle = Math.PI / 2 - (index * 2 * Math.PI) / SLOTS
  return { x: Math.round(RADIUS * Math.cos(angle)), y: Math.round(RADIUS * Math.sin(angle)) }
}

export default prefab(BadgeSynthesisView, view => {
  // Layers from back to front: the dim ring, the same ring as a radial sprite that the view can
  // fill by degrees, the item icon, and the dot. ringEnd is a child of the fill's node, so its
  // position is relative to the ring.
  const gauge: LayoutNode = (
    <Column node={view.gauge} right={32} top={16} gap={4} add={[press()]}>
      <Area width={152} height={152}>
        <Image url={RING} width={152} height={152} color="#7a4222" opacity={90} />
        <Area
          width={152}
          height={152}
          add={[use(Sprite, { type: 'radial', sizeMode: 'custom' }, view.ring), use(NativeImg, { url: RING })]}
        >
          <Frame node={view.ringEnd} frame="starOn" width={32} height={32} />
        </Area>
        <ItemSpot node={view.gaugeIcon} size={104} />
        <RedDot node={view.gaugeDot} right={4} top={4} />
      </Area>
      <Text ref={view.gaugeNum} look="number" size={28} />
    </Column>
  )
  // The target's area comes before the slots, so the forge effect plays behind them. In each slot
  // the faint plus lies under the icon and is covered once an item is shown. The lower panel is
  // pinned on all four sides, so it takes the height left below 884; its list is 984 wide in a
  // panel of 1080 - 64 = 1016.
  return (
    <Area width={1080} height={1522} left={0} right={0} top={0} bottom={0}>
      <Cell of={rewardLine} ref={view.reward} top={4} centerX={0} />
      <Column left={32} top={16} gap={8} cross="start">
        <Button node={view.btnUp} dot={view.dotUp} size="small">
          提升加成
        </Button>
        <Button node={view.btnSkills} size="small" kind="quiet">
          技能预览
        </Button>
        <RoundButton face="help" node={view.btnTip} />
      </Column>
      {gauge}
      <Area width={600} height={600} top={84} centerX={0}>
        <Area node={view.centre} width={300} height={300}>
          <Effect ref={view.effect} url="ui/manor/forge" />
          <Area node={view.target} width={176} height={176} add={[skin('slot'), press()]}>
            <ItemSpot node={view.targetIcon} size={176} />
          </Area>
        </Area>
        {Array.from({ length: SLOTS }, (_, index) => (
          <Area node={view.slots[index]} {...place(index)} width={SLOT} height={SLOT} add={[skin('slot'), press()]}>
            <Frame frame="plus" width={54} height={56} opacity={110} />
            <ItemSpot node={view.slotIcons[index]} size={SLOT} />
          </Area>
        ))}
      </Area>
      <Row node={view.price} top={668} centerX={0} gap={32}>
        <Text ref={view.labRate} look="good" />
        <Cell of={costCell} ref={view.cost} />
      </Row>
      <Row top={720} centerX={0} gap={48}>
        <Button node={view.btnAdd} label={view.labAdd} kind="quiet" />
        <Button node={view.btnMerge}>合成</Button>
      </Row>
      <Text look="note" top={836} centerX={0}>
        同类低级徽章可合成高级徽章
      </Text>
      <Area left={32} right={32} top={884} bottom={16} add={[skin('list')]}>
        <List
          ref={view.list}
          cell={badgeMaterial(BadgeSynthesisCell)}
          width={984}
          top={12}
          bottom={12}
          centerX={0}
          pad={[8, 0]}
          gap={[4, 8]}
        />
        <Empty node={view.no}>什么都没有</Empty>
      </Area>
    </Area>
  )
})
