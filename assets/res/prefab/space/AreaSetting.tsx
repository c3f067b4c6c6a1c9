/*
 * Lays out the region popup: two heads show the chosen province and city, and under each one lies
 * a box with its list of options. The view opens and closes the boxes through their nodes, and a
 * tick marks the chosen line.
 */
import { type Label, type LayoutNode, type Node, prefab, type Sink } from '#engine'
import { AreaSettingCell, AreaSettingView } from '#game/play/space/seting/AreaSettingView'
import { Area, Button, CloseHint, Frame, List, ListBox, Popup, Row, skin, Text } from '#kit'

/**
 * Shared by heads, boxes and cells to keep them in one column; a cell is 24 narrower because the
 * list is inset by 12 at each side.
 */
const WIDTH = 300
const cell = prefab(AreaSettingCell, view => (
  <Area width={WIDTH - 24} height={72} add={[skin('row')]}>
    <Text ref={view.labName} left={24} centerY={2} />
    <Frame node={view.tick} frame="tick" scale={0.7} right={12} centerY={2} />
  </Area>
))

/**
 * A caption over a field that looks like an input but is a plain area: the node goes to the view
 * to take the tap, and the label shows the present choice.
 */
const Head = ({ node, label, children }: { node: Sink<Node>; label: Sink<Label>; children: string }): LayoutNode => (
  <Area width={WIDTH} height={132}>
    <Text look="note" top={0} left={8}>
      {children}
    </Text>
    <Area node={node} width={WIDTH} height={84} bottom={0} centerX={0} add={[skin('input')]}>
      <Text ref={label} left={24} centerY={2} />
      <Frame frame="arrow" scale={0.5} angle={-90} right={12} centerY={2} />
    </Area>
  </Area>
)

/**
 * Side 0 is the province and side 1 the city. The boxes are placed by hand instead of flowing with
 * the rows, so the buttons keep their place when a box opens. Their centre of 170 is half of 300 +
 * 40, the width of a head plus the gap in the row above, so it must change with either. The top of
 * 252 is 8 below the heads, which end at 112 + 132 = 244.
 */
export default prefab(AreaSettingView, view => (
  <Popup title="地区设置" width={800} height={800} pad={[112, 56, 56, 56]} align="between">
    <Row gap={40}>
      <Head node={view.headProvince} label={view.labProvince}>
        省市
      </Head>
      <Head node={view.headCity} label={view.labCity}>
        地区
      </Head>
    </Row>
    <Row gap={40}>
      <Button node={view.btnNo} kind="quiet">
        取消
      </Button>
      <Button node={view.btnYes}>确定</Button>
    </Row>
    {([0, 1] as const).map(side => (
      <ListBox
        flow="free"
        node={side ? view.boxCity : view.boxProvince}
        width={WIDTH}
        height={372}
        top={252}
        centerX={side ? 170 : -170}
      >
        <List ref={side ? view.cities : view.provinces} cell={cell} gap={4} left={12} right={12} top={12} bottom={12} />
      </ListBox>
    ))}
    <CloseHint />
  </Popup>
))
