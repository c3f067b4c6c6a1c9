/*
 * Lays out the teahouse: an intelligence level with its progress on top, the list of missions in
 * the middle, and the privilege hint and main buttons at the bottom. Mission rows are built on the
 * shared MissionRow, with the actions added here and bound to ManorTeahouseCell. Several parts
 * overlap on purpose, such as the two progress bars, so the view and the cells decide by state
 * what is visible.
 */
import { BlockInput, local, Mask, type Node, prefab, use } from '#engine'
import { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { DotType } from '#game/base/util/def/DotType'
import { ManorTeahouseCell } from '#game/play/manor/teahouse/ManorTeahouseCell'
import { ManorTeahouseView } from '#game/play/manor/teahouse/ManorTeahouseView'
import {
  Area,
  Button,
  Cell,
  Column,
  Empty,
  Frame,
  List,
  ownedCell,
  Panel,
  Progress,
  press,
  priceCell,
  RedDot,
  Rich,
  Row,
  Screen,
  skin,
  Text,
  Veil,
} from '#kit'
import { MissionRow, missionSize } from '../../../manor/mission'

/**
 * Sending, receiving and the countdown are separate nodes in one column, so the cell can show
 * those that fit the mission's state. The column and the speed-up button are both 204 wide. The
 * stamp comes after the column and therefore lies over the row.
 */
const missionCell = prefab(ManorTeahouseCell, view => (
  <MissionRow view={view} words={470}>
    <Column right={28} centerY={4} gap={4} width={204}>
      <Cell of={priceCell} ref={view.cost} />
      <Button node={view.btnSend} size="small">
        派遣
      </Button>
      <Button node={view.btnReceive} size="small">
        领取
      </Button>
      <Column node={view.countdown} gap={4}>
        <Text ref={view.titleTip} look="number" size={30} />
        <Area node={view.btnSpeed} width={204} height={84} add={[skin('buttonQuiet'), press()]}>
          <Cell of={priceCell} ref={view.speedCost} y={4} scale={0.9} />
        </Area>
      </Column>
    </Column>
    <Area node={view.stamp} width={240} height={84} angle={12} color="#d8402a" add={[skin('whiteRound')]}>
      <Text look="title" size={40}>
        出发啦
      </Text>
    </Area>
  </MissionRow>
))

/**
 * Both bars spread these values and share the same left and top, so the second covers the first
 * exactly.
 */
const BAR = { width: 560, height: 40 }
/**
 * Leaves 4 free on each side for the frame: 552 by 32 inside 560 by 40.
 */
const inner = { width: BAR.width - 8, height: BAR.height - 8 }
/**
 * The refs are made once, when the module loads, and are needed before the layout because
 * ProgressBar takes them as properties while the nodes they bind to are still being described.
 */
const [mask, target] = [local<Node>(), local<Node>()]

/**
 * In the second bar, the mask is anchored at its left edge and placed at -552 / 2 = -276, the left
 * end of the inner area. The fill keeps its full width and is anchored left too, so a wider mask
 * uncovers more of it without stretching the picture. The value text comes after both bars to stay
 * on top. The list begins at 264, which is 16 below the panel's end at 8 + 240. view.mask is
 * unrelated to the bar's mask: it covers the whole screen with BlockInput and must stay the last
 * child to keep touches from everything beneath.
 */
export default prefab(ManorTeahouseView, view => (
  <Screen topBar title="茶楼" back={view.btnClose} help={view.btnTip} background="img/manor/place/104">
    <Panel flow="free" width={1040} height={240} top={8} centerX={0}>
      <Button node={view.btnLevel} label={view.labLv} size="small" kind="quiet" left={28} top={24} />
      <Progress ref={view.bar} {...BAR} left={236} top={44} />
      <Area node={view.maskMax} {...BAR} left={236} top={44}>
        <Area {...inner} y={1} node={target} add={[use(ProgressBar, { mask, target }, view.barMax)]}>
          <Area node={mask} anchorX={0} x={-inner.width / 2} height={inner.height} add={[use(Mask)]}>
            <Frame frame="fillGreen" anchorX={0} {...inner} />
          </Area>
        </Area>
      </Area>
      <Text ref={view.labValue} look="count" left={236} width={BAR.width} align="center" top={46} />
      <Row right={28} top={36} gap={8}>
        <Cell of={ownedCell} ref={view.ticket} />
        <Area node={view.jia} width={56} height={58} add={[skin('plus'), press()]} />
      </Row>
      <Text look="note" width={960} align="center" centerX={0} top={140}>
        今日打探以下情报，请庄园派遣食灵执行任务，
      </Text>
      <Text look="good" size={26} width={960} align="center" centerX={0} top={178}>
        完成指定任务数量还能提升情报等级！
      </Text>
    </Panel>
    <List
      ref={view.list}
      cell={missionCell}
      width={missionSize.width + 16}
      top={264}
      bottom={304}
      centerX={0}
      gap={8}
      pad={8}
      renderMax={2}
    />
    <Empty node={view.no}>什么都没有</Empty>
    <Veil bottom={192} centerX={0} gap={16} pad={[8, 16, 8, 28]}>
      <Rich look="onDark" size={24}>
        {
          '激活<color=#ffc766>超级情报特权</color>后可<color=#ffc766>直升10级</color>并解锁<color=#ff9a86>红色神话情报任务</color>'
        }
      </Rich>
      <Button node={view.btnPrivilege} label={view.tipShow} size="small" width={160} height={72} />
    </Veil>
    <Veil node={view.overflow} top={92} left={272}>
      <Rich ref={view.labOverflow} size={24} />
    </Veil>
    <Row bottom={40} centerX={0} gap={24}>
      <Button node={view.btnUp} dot={view.dot} size="normal" kind="quiet">
        提升加成
      </Button>
      <Area node={view.btnFree} width={264} height={104} add={[skin('buttonQuiet'), press()]}>
        <Text ref={view.labFree} look="buttonQuiet" size={34} y={5} />
        <Cell of={priceCell} ref={view.costFree} y={5} />
        <RedDot node={view.dot1} right={-2} top={-4} />
      </Area>
      <Button node={view.btnReceive} size="normal" dotTypes={[DotType.ManorTeahouseAllReceive]}>
        一键领取
      </Button>
    </Row>
    <Area node={view.mask} left={0} right={0} top={0} bottom={0} add={[use(BlockInput)]} />
  </Screen>
))
