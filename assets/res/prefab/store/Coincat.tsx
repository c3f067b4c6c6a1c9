/*
 * Builds the lucky cat screen from smaller prefabs: the animated cat, a strip of progress prizes
 * and two draw panels. The main layout places them as cells and binds them to ani, prize and
 * draws, so the main view reaches each part through its own controller. Sibling order matters
 * throughout, since later nodes are drawn over earlier ones.
 */
import { BlockInput, type LayoutNode, local, type Node, prefab, use } from '#engine'
import { HCUIAniSmoke } from '#game/base/ui/comp/HCUIAniSmoke'
import { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import { ListAutoCenter } from '#game/base/ui/comp/ListAutoCenter'
import { STOCoincatAniCtrl } from '#game/play/store/coincat/STOCoincatAniCtrl'
import { CoincatDraw, STOCoincatView } from '#game/play/store/coincat/STOCoincatView'
import { STOFixBoxPosition } from '#game/play/store/STOFixBoxPosition'
import { STOPrizeCtrl } from '#game/play/store/STOPrizeCtrl'
import { STOPropItemShow } from '#game/play/store/STOPropItemShow'
import {
  Area,
  Button,
  Cell,
  Effect,
  Frame,
  Image,
  List,
  PrizeBox,
  Progress,
  press,
  propCell,
  Rich,
  RoundButton,
  Row,
  skin,
  Text,
  Veil,
} from '#kit'

/**
 * Indexes shared by boxs, boxprizes and labels; the view needs an entry in each for every number
 * here.
 */
const BOXES = [0, 1, 2, 3, 4]

/**
 * Coins at index 0 come before the cat and those at index 1 after it, so the cat stands between a
 * back and a front pile. The front pile sits 60 lower, and the rain is drawn over everything else.
 */
const cat = prefab(STOCoincatAniCtrl, view => (
  <Area width={1080} height={760}>
    <Effect ref={view.coinsBig[0]} url="store/coinsBig0" y={-250} />
    <Effect ref={view.coinsLittle[0]} url="store/coins0" y={-250} />
    <Effect ref={view.mainCat} url="store/cat" y={-300} />
    <Effect ref={view.coinsBig[1]} url="store/coinsBig1" y={-310} />
    <Effect ref={view.coinsLittle[1]} url="store/coins1" y={-310} />
    <Effect ref={view.rain} url="store/coinRain" y={420} />
  </Area>
))

/** A bar that fills with each draw. */
const prizes = prefab(STOPrizeCtrl, view => {
  // A node kept local to this layout, needed only as the fixedTarget of the tip's position
  // component. At 520 high it reaches beyond the 220 strip: the tip, centred at y 124, spans 49 to
  // 199, which passes the strip's top at 110 but stays inside the room's 260. The boxes get no x
  // here, so the layout by itself stacks them at the centre. The tip comes last to lie over them.
  const room = local<Node>()
  return (
    <Area width={1032} height={220}>
      <Area node={room} width={1032} height={520} />
      <Text look="note" left={32} top={14}>
        招财进度
      </Text>
      <Progress ref={view.progressBar} width={880} height={32} y={-10} />
      {BOXES.map(index => (
        <Area node={view.boxs[index]!} width={110} height={140} y={-20}>
          <PrizeBox ref={view.boxprizes[index]!} y={14} scale={0.9} />
          <Text ref={view.labels[index]!} look="note" size={24} bottom={0} centerX={0} />
        </Area>
      ))}
      <Area
        node={view.ndTip}
        width={420}
        height={150}
        y={124}
        add={[skin('bubble'), use(STOFixBoxPosition, { fixedTarget: room })]}
      >
        <List
          ref={view.tipList}
          cell={propCell}
          horizontal
          width={380}
          height={124}
          gap={8}
          pad={6}
          add={[use(ListAutoCenter)]}
        />
      </Area>
    </Area>
  )
})

/**
 * Makes a draw panel whose button has the given style. The cost and free areas have the same size
 * and position, so the view must show one and hide the other. The cost icon's component is
 * attached to the image and handed to view.costIcon through the third argument of use.
 */
const draw = (kind: 'main' | 'quiet') =>
  prefab(CoincatDraw, view => (
    <Area width={500} height={300} add={[skin('panel')]}>
      <Row gap={6} top={28} centerX={0}>
        <Text look="note">至少获得:</Text>
        <Image url="img/icon/itemtwo-coins_goldS" width={46} height={46} />
        <Text ref={view.least} look="number" size={34} />
      </Row>
      <Area node={view.cost} width={440} height={56} top={92} centerX={0}>
        <Row gap={6}>
          <Text look="note">消耗:</Text>
          <Image width={50} height={50} add={[press(), use(STOPropItemShow, {}, view.costIcon)]} />
          <Text ref={view.costNum} />
        </Row>
      </Area>
      <Area node={view.free} width={440} height={56} top={92} centerX={0}>
        <Row gap={6}>
          <Text look="note">今日免费次数:</Text>
          <Text ref={view.freeTimes} look="good" />
        </Row>
      </Area>
      <Button kind={kind} node={view.btn} label={view.labBtn} dot={view.dot} width={400} bottom={30} centerX={0} />
    </Area>
  ))
/**
 * Built once when the module loads, so the main layout refers to two fixed prefabs. Their order
 * fits draws[0] and draws[1].
 */
const [little, big] = [draw('quiet'), draw('main')]

/**
 * Takes the amount as a child, so the label stays bound in the main layout while the caption and
 * coin are fixed.
 */
const Today = ({ children }: { children: LayoutNode }): LayoutNode => (
  <Veil centerX={0} top={92}>
    <Text look="onDark">今日累计获得：</Text>
    <Image url="img/icon/itemtwo-coins_goldS" width={44} height={44} />
    {children}
  </Veil>
)

/**
 * The two draw panels leave 1080 - 2 × (30 + 500) = 20 between them, and their tops at 324 stay 20
 * below the prize strip at 344. The glow precedes the cat to shine from behind. The input blocker
 * is last, starts inactive and reaches 200 past the top and bottom; once activated it covers every
 * control on the screen, so whatever turns it on must turn it off again.
 */
export default prefab(STOCoincatView, view => (
  <Area width={1080} height={1634} left={0} right={0} top={0} bottom={0}>
    <Image url="img/store/catroom" left={0} right={0} top={-40} bottom={0} />
    <Area top={28} centerX={0} height={48}>
      <Rich look="onDark" add={[use(LabelCountDown, {}, view.labTime)]} />
    </Area>
    <Today>
      <Text ref={view.today} look="count" size={32} />
    </Today>
    <RoundButton face="help" node={view.btnRule} right={20} top={20} />
    <Button kind="quiet" size="small" node={view.btnRecord} left={20} top={24}>
      招财历史
    </Button>
    <Frame frame="glow" width={900} height={900} centerX={0} centerY={260} opacity={150} add={[use(HCUIAniSmoke)]} />
    <Cell of={cat} ref={view.ani} centerX={0} centerY={220} />
    <Area left={24} right={24} bottom={344} height={220} add={[skin('panel')]}>
      <Cell of={prizes} ref={view.prize} centerX={0} centerY={0} />
    </Area>
    <Cell of={little} ref={view.draws[0]} left={30} bottom={24} />
    <Cell of={big} ref={view.draws[1]} right={30} bottom={24} />
    <Area node={view.blackInput} active={false} left={0} right={0} top={-200} bottom={-200} add={[use(BlockInput)]} />
  </Area>
))
