/*
 * Builds the vehicle collection dialog: level and progress on top, the current and next bonus side
 * by side, then a long list grouped by quality. The lists are nested, so the outer list repeats
 * qualityCell, and each of those repeats lineCell for the vehicles in its group. Views receive
 * their elements through refs and fill them in.
 */
import { type Label, type LayoutNode, type Node, prefab, type Sink } from '#engine'
import { MasterVehicleYokeView } from '#game/play/master/vehicle/MasterVehicleYokeView'
import { MasterVehicleYokeCell1, MasterVehicleYokeCell2 } from '#game/play/master/vehicle/yokeCells'
import { Area, Column, FullList, Heading, Image, List, ListBox, Popup, Progress, Rich, Row, skin, Text } from '#kit'

const WIDTH = 848

/**
 * One vehicle card. Its five star images go into view.stars by index, so the view can address star
 * 0 to star 4. The gap of -6 makes neighbours overlap: 5 × 36 - 4 × 6 = 156 wide within the 248
 * card.
 */
const lineCell = prefab(MasterVehicleYokeCell2, view => (
  <Area width={248} height={264} add={[skin('row')]}>
    <Image ref={view.iconNI} width={140} height={140} top={20} centerX={0} />
    <Text ref={view.levleL} look="count" size={26} right={28} top={16} />
    <Row gap={-6} top={152} centerX={0}>
      {[0, 1, 2, 3, 4].map(index => (
        <Image ref={view.stars[index]} width={36} height={36} />
      ))}
    </Row>
    <Text ref={view.vNameL} size={26} bottom={44} centerX={0} />
    <Text ref={view.labState} look="note" size={22} bottom={16} centerX={0} />
  </Area>
))

/**
 * A quality group: heading above its vehicles. The width is 848 - 48 = 800, the same as the list's
 * 24 insets leave. Three cards with two gaps need 3 × 248 + 2 × 12 = 768; a fourth would need
 * 1028. The height is fixed, so it has to hold the heading and one 264 card.
 */
const qualityCell = prefab(MasterVehicleYokeCell1, view => (
  <Column width={WIDTH - 48} height={336} gap={12}>
    <Heading ref={view.vQName} />
    <FullList ref={view.list} cell={lineCell} gap={12} />
  </Column>
))

interface BonusProps {
  /**
   * Given for the next-level box alone, so the view can reach that box as a whole; the current
   * bonus is reachable through its text.
   */
  node?: Sink<Node>
  title: string
  text: Sink<Label>
}

/**
 * Half of a two-box row: (848 - 24) / 2 = 412, so two boxes and the gap of 24 fill the width
 * exactly.
 */
const Bonus = ({ node, title, text }: BonusProps): LayoutNode => (
  <ListBox node={node} width={(WIDTH - 24) / 2} pad={[12, 20]} gap={4}>
    <Text look="heading" size={28}>
      {title}
    </Text>
    <Text ref={text} size={24} />
  </ListBox>
)

export default prefab(MasterVehicleYokeView, view => (
  <Popup title="载具图鉴" close={view.btnClose} help={view.tipBtn}>
    <Row width={WIDTH} gap={24} align="center">
      <Image url="img/icon/itemsteering-wheel_gold" width={110} height={110} />
      <Column gap={8} cross="start">
        <Text ref={view.lvL} look="heading" />
        <Progress ref={view.progressBar} label={view.progressLab} width={560} />
      </Column>
    </Row>
    <Row width={WIDTH} gap={24} align="center">
      <Bonus title="当前加成" text={view.curUpL} />
      <Bonus node={view.nextNode} title="下一级加成" text={view.nextUpL} />
    </Row>
    <ListBox width={WIDTH} height={760} flow="free">
      <List ref={view.list} cell={qualityCell} gap={8} pad={[8, 0]} left={24} right={24} top={12} bottom={12} />
    </ListBox>
    <Rich look="note" width={WIDTH} align="center">
      {
        '首次打造和升星<color=#e57742>载具</color>，获得<color=#e57742>图鉴</color>经验，提升<color=#e57742>载具图鉴</color>等级'
      }
    </Rich>
  </Popup>
))
