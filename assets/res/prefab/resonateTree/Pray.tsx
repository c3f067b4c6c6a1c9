/*
 * Lays out the prayer page in three bands: the tree's level with its idle profit on top, a field
 * of eight branches in the middle, and the shared prayer panel at the bottom. The field is a
 * prefab of its own that hands its eight cells to the view by index, so the page view holds one
 * field and one panel instead of the single branches. The page starts inactive and is shown by the
 * world tree screen that includes it.
 */
import { prefab } from '#engine'
import { PrayCell, PrayField } from '#game/play/resonateTree/pray/PrayCell'
import { paryView } from '#game/play/resonateTree/pray/paryView'
import {
  Area,
  Button,
  Cell,
  CountDown,
  Frame,
  Image,
  List,
  Progress,
  press,
  propCell,
  RedDot,
  RoundButton,
  Row,
  skin,
  Text,
} from '#kit'
import { prayPanel } from '../../resonateTree/pray'

/**
 * All states of a branch are stacked in one place and the view switches them. The halo, plus,
 * countdown and finished mark start hidden, while the lock and the picture do not, so the view
 * must settle those two on each branch. The countdown and the finished text share the same bottom
 * spot and would overlap if both were shown. The finished area repeats the branch's full size so
 * that its bottom and right offsets land on the branch's edges.
 */
const branch = prefab(PrayCell, view => (
  <Area width={172} height={196} add={[press()]}>
    <Frame frame="glow" node={view.halo} active={false} width={260} height={260} y={12} />
    <Image url="img/resonateTree/leaf" width={160} height={164} top={0} centerX={0} />
    <Frame frame="lock" node={view.lock} scale={1.2} y={16} />
    <Area node={view.plus} active={false} y={16}>
      <Frame frame="plus" width={64} height={66} />
      <RedDot node={view.plusDot} x={60} y={56} />
    </Area>
    <Image ref={view.note} width={104} height={104} y={16} />
    <Row node={view.waiting} active={false} pad={[0, 14]} bottom={0} centerX={0} add={[skin('currency')]}>
      <CountDown ref={view.time} look="count" size={26} />
    </Row>
    <Area node={view.done} active={false} width={172} height={196}>
      <Row pad={[0, 14]} bottom={0} centerX={0} add={[skin('currency')]}>
        <Text look="count" size={26}>
          可领取
        </Text>
      </Row>
      <RedDot right={4} top={0} />
    </Area>
  </Area>
))

/**
 * Two rows of four, 250 apart and centred, with odd branches raised by 24 against even ones for a
 * looser look. Index 5 gives x (1 - 1.5) * 250 = -125 and y -112 + 16 = -96. The index is also the
 * slot in view.cells, so reordering would move a prayer to another branch.
 */
const branches = prefab(PrayField, view => (
  <Area width={1080} height={460}>
    {[0, 1, 2, 3, 4, 5, 6, 7].map(index => (
      <Cell
        of={branch}
        ref={view.cells[index]}
        x={((index % 4) - 1.5) * 250}
        y={(index < 4 ? 112 : -112) + (index % 2 ? 16 : -8)}
      />
    ))}
  </Area>
))

/** The second tab of the world tree. */
export default prefab(paryView, view => (
  <Area active={false} left={0} right={0} top={0} bottom={0}>
    <Area top={156} width={1032} height={404} centerX={0} add={[skin('panel')]}>
      <Row left={36} top={24} gap={12}>
        <Text look="heading">世界之树</Text>
        <Text ref={view.treeLv} look="number" />
      </Row>
      <RoundButton face="help" node={view.helpBtn} right={20} top={12} scale={0.8} />
      <Progress ref={view.hangBar} label={view.hangTime} width={960} height={40} top={96} centerX={0} color="green" />
      <Area top={148} width={960} height={136} centerX={0} add={[skin('list')]}>
        <List ref={view.profit} cell={propCell} horizontal width={944} height={128} gap={12} pad={[8, 12]} />
        <Text node={view.Nothing} look="note">
          还没攒下什么
        </Text>
      </Area>
      <Row bottom={20} centerX={0} gap={48}>
        <Button node={view.previewBtn} kind="quiet" size="small">
          奖励预览
        </Button>
        <Button node={view.receiveBtn} size="small">
          领取收益
        </Button>
      </Row>
    </Area>
    <Cell of={branches} ref={view.field} top={590} centerX={0} />
    <Cell of={prayPanel} ref={view.panel} bottom={166} centerX={0} />
  </Area>
))
