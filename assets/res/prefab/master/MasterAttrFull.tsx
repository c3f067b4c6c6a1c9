/*
 * Lays out the popup shown when the level has reached its cap: the present title and cap, the next
 * ones, and a button that leads to the advancement. Line pairs a caption with a value, Grade
 * stacks two such lines, and the view fills in the values.
 */
import { type Label, type LayoutNode, type Node, prefab, type Sink } from '#engine'
import { MasterAttrFullView } from '#game/play/master/MasterAttrFullView'
import { Button, Column, ListBox, Popup, Rich, Row, Text } from '#kit'

/**
 * The width of 560 is what the box of 640 leaves after its side pads of 40, so caption and value
 * are pushed to its two edges.
 */
const Line = ({ name, value }: { name: string; value: Sink<Label> }): LayoutNode => (
  <Row width={560} align="between">
    <Text look="note">{name}</Text>
    <Text ref={value} look="heading" />
  </Row>
)

const Grade = ({
  node,
  name,
  title,
  cap,
}: {
  /**
   * Passed just for the next grade, so the view can hide both of its lines at once, for instance
   * when no further grade exists.
   */
  node?: Sink<Node>
  name: string
  title: Sink<Label>
  cap: Sink<Label>
}): LayoutNode => (
  <Column node={node} gap={12}>
    <Line name={name} value={title} />
    <Line name="等级上限：" value={cap} />
  </Column>
)

export default prefab(MasterAttrFullView, view => (
  <Popup title="等级已满" width={800}>
    <ListBox width={640} pad={[28, 40]} gap={28}>
      <Grade name="当前称号:" title={view.labTitle} cap={view.labCap} />
      <Grade node={view.nextNode} name="下阶称号:" title={view.labNextTitle} cap={view.labNextCap} />
    </ListBox>
    <Rich ref={view.desc} width={640} align="center" />
    <Button node={view.btnGo}>前往进阶</Button>
    <Text look="note" width={640} align="center">
      注：未进阶前，经验会继续获得并储存
    </Text>
  </Popup>
))
