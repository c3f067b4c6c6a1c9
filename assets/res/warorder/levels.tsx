/*
 * Lays out the reward track of the battle pass: headings for the free and the paid rewards, a list
 * of levels, and below it a fixed row for a milestone with the buttons. List and milestone use the
 * same cell class and the same LevelRow, and differ only in the frame. The panel class fills the
 * list and the milestone, and each level cell fills its rewards.
 */
import { type Fields, type LayoutNode, prefab } from '#engine'
import { WarorderMainCell } from '#game/play/warorder/levels/WarorderMainCell'
import { WarorderMainItemCell } from '#game/play/warorder/levels/WarorderMainItemCell'
import { WarorderMainPanel } from '#game/play/warorder/levels/WarorderMainPanel'
import {
  Area,
  Button,
  Cell,
  Frame,
  FullList,
  ItemSpot,
  List,
  ListBox,
  ListRow,
  palette,
  press,
  RedDot,
  Row,
  skin,
  Text,
} from '#kit'
import { HEAD } from './head'

const ROW = { width: 1008, height: 160 }
const ITEM = 124
/** Where the two kinds of rewards stand. */
const FREE = -270
/**
 * Both are offsets from the middle, used by the headings and by the rows alike. Moving one here
 * keeps a heading above its rewards, but the dividing line at -170 has a number of its own and
 * must be moved by hand.
 */
const PASS = 150

/**
 * Later children lie on top: the veil dims the item, and tick, lock and dot stay clear above it.
 * The veil is 6 smaller than the item, 3 on each side.
 */
const reward = prefab(WarorderMainItemCell, view => (
  <Area width={ITEM} height={ITEM}>
    <ItemSpot node={view.ctn} size={ITEM} />
    <Frame node={view.cover} frame="veil" width={ITEM - 6} height={ITEM - 6} opacity={130} />
    <Frame node={view.tick} frame="tick" scale={1.2} />
    <Frame node={view.lock} frame="lock" scale={0.5} left={-4} top={-4} />
    <RedDot node={view.dot} right={-6} top={-6} />
  </Area>
))

/**
 * Here on picks the frame and nothing else. The free side is a single cell, the paid side a list
 * that can hold several rewards; three would be 3 * 124 + 2 * 16 = 404 wide.
 */
const LevelRow = ({ view, on }: { view: Fields<WarorderMainCell>; on?: boolean }): LayoutNode => (
  <ListRow {...ROW} frame={on ? 'rowOn' : 'row'}>
    <Area node={view.plate} width={110} height={110} left={28} centerY={2}>
      <Text look="small" top={8} centerX={0}>
        等级
      </Text>
      <Text ref={view.labLevel} look="number" size={48} y={-12} />
    </Area>
    <Cell of={reward} ref={view.base} x={FREE} y={2} />
    <Area width={3} height={110} color={palette.inkFaint} opacity={120} x={-170} add={[skin('white')]} />
    <FullList ref={view.list} cell={reward} gap={16} x={PASS} y={2} />
    <Frame node={view.lock} frame="lock" scale={0.8} right={26} centerY={2} />
  </ListRow>
)

const level = prefab(WarorderMainCell, view => <LevelRow view={view} />)
/**
 * A prefab of its own because a layout function gets only the view, so the highlighted frame has
 * to be fixed here.
 */
const ahead = prefab(WarorderMainCell, view => <LevelRow view={view} on />)

/**
 * The lower area reaches up to 16 + 300 = 316, just under the list box, which ends at 320. The
 * lock beside the paid heading is outside btnPass, so it is not part of what is pressed. The
 * labFull text, 312 wide around -338, spans -494 to -182 and lies over the milestone's level plate
 * and free reward, so the two should not be shown at once.
 */
export default prefab(WarorderMainPanel, view => (
  <Area width={1080} height={1634} left={0} right={0} top={0} bottom={0}>
    <ListBox flow="free" left={12} right={12} top={HEAD} bottom={320}>
      <Area left={24} right={24} top={14} height={56}>
        <Row node={view.btnBase} x={FREE} gap={8} add={[press()]}>
          <Text look="heading" size={30}>
            免费奖励
          </Text>
          <Frame frame="search" scale={0.5} width={46} height={48} />
        </Row>
        <Row x={PASS} gap={8}>
          <Frame node={view.adLock} frame="lock" scale={0.5} width={40} height={40} />
          <Row node={view.btnPass} gap={8} add={[press()]}>
            <Text look="heading" size={30}>
              战令奖励
            </Text>
            <Frame frame="search" scale={0.5} width={46} height={48} />
          </Row>
        </Row>
      </Area>
      <List ref={view.list} cell={level} left={12} right={12} top={76} bottom={14} gap={6} pad={[4, 0, 8, 12]} />
    </ListBox>
    <Area left={0} right={0} bottom={16} height={300}>
      <Cell of={ahead} ref={view.milestone} top={20} centerX={0} />
      <Text ref={view.labFull} look="note" width={312} fit align="center" x={-338} y={52} />
      <Row gap={24} bottom={0} centerX={0}>
        <Button node={view.btnTask} kind="quiet" width={280}>
          前往任务
        </Button>
        <Button node={view.btnAll} kind="quiet" width={280}>
          一键领取
        </Button>
        <Button node={view.btnAdvance} label={view.labAdvance} width={280} />
      </Row>
    </Area>
  </Area>
))
