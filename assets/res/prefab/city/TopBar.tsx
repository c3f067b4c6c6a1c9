/*
 * Builds the bar at the top of the main screen: head, level, name, experience and combat power on
 * the left, three currency counters on the right. Money draws one counter and passes its label and
 * its node straight into fields of TopBarView, which can then write the amount and react to a tap.
 */
import { type Label, type LayoutNode, type Node, prefab, type Sink } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { TopBarView } from '#game/play/city/TopBarView'
import { Area, Cell, Dot, Frame, Image, Progress, press, RoundButton, Row, skin, Text } from '#kit'
import { slideIn } from '../../city/parts'
import { playerHead } from '../../player/head'

/**
 * What one currency counter needs: the picture to show and the two places that receive its parts.
 */
interface MoneyProps {
  icon: string
  label: Sink<Label>
  /**
   * Receives the whole counter, not just the plus button, so a tap anywhere on it counts.
   */
  node: Sink<Node>
}

/** How much there is of a currency; all of it leads to where one gets more. */
const Money = ({ icon, label, node }: MoneyProps): LayoutNode => (
  <Area node={node} width={196} height={80} add={[press(undefined, 1.05, 'none')]}>
    <Frame frame="currency" width={172} height={48} x={8} />
    <Image url={icon} width={62} height={62} x={-68} y={2} />
    <Text ref={label} look="count" size={27} width={88} fit align="center" x={8} />
    <RoundButton face="plus" scale={0.44} x={78} />
  </Area>
)

/**
 * The frame reaches 200 units above the bar and 12 below it, so the background continues past the
 * upper edge. The counters take 3 × 196 = 588 units and start at x 484, 14 clear of the left
 * group, which ends at 470; a fourth would run into it.
 */
export default prefab(TopBarView, view => (
  <Area width={1080} height={112} left={0} right={0} top={0}>
    <Frame frame="topBar" left={0} right={0} top={-200} bottom={-12} />
    <Area left={0} top={0} width={470} height={112} add={[slideIn()]}>
      <Cell of={playerHead} ref={view.head} x={-161} y={-10} scale={1.08} />
      <Row pad={[0, 12]} x={-161} y={-72} add={[skin('currency')]}>
        <Text look="count" size={20}>
          Lv.
        </Text>
        <Text ref={view.labLevel} look="count" size={26} />
      </Row>
      <Text ref={view.labName} look="onDark" size={28} width={200} fit left={158} top={10} />
      <Progress ref={view.exp} width={196} height={18} left={156} top={52} />
      <Row left={154} top={74} gap={4}>
        <Image url="img/base/atlas/attr/attr8" width={30} height={30} />
        <Text ref={view.labCP} look="count" size={25} color="#ffd98a" />
      </Row>
      <Dot dots={[DotType.SpaceEnter]} left={128} top={2} />
    </Area>
    <Row right={8} centerY={0} gap={0} add={[slideIn(0.05)]}>
      <Money icon="img/icon/itemtwo-coins_goldS" label={view.labW0} node={view.nodeW0} />
      <Money icon="img/icon/itemrupee_cyanS" label={view.labW1} node={view.nodeW1} />
      <Money icon="img/icon/itemcut-diamond_blueS" label={view.labW88} node={view.nodeW2} />
    </Row>
  </Area>
))
