/*
 * Lays out the rules of both call pools in a popup: the odds, with a preview button for each pool,
 * and then special notes. HCBaseCallRuleView writes the text under each pool, while the notes are
 * fixed words here.
 */
import { type LayoutNode, type Node, prefab, type Sink } from '#engine'
import { HCBaseCallRuleView } from '#game/play/heroCall/BaseCallRule/HCBaseCallRuleView'
import { Button, Column, Heading, ListBox, Popup, Row, Text } from '#kit'

const WIDTH = 848

/**
 * The content is WIDTH - 56 = 792 wide, as the box has a pad of 28 at either side.
 */
const Pool = ({ name, node, children }: { name: string; node: Sink<Node>; children: LayoutNode }): LayoutNode => (
  <ListBox width={WIDTH} pad={[16, 28, 20, 28]} gap={8}>
    <Row width={WIDTH - 56} align="between">
      <Text look="heading" size={30}>
        {name}
      </Text>
      <Button node={node} kind="quiet" size="small">
        食灵一览
      </Button>
    </Row>
    {children}
  </ListBox>
)

/**
 * The numbers of the fields are shifted: the friendship pool pairs heroPreviewBtn1 with label2,
 * and the super pool pairs heroPreviewBtn2 with label3.
 */
export default prefab(HCBaseCallRuleView, view => (
  <Popup title="规则说明" close={view.btnClose} gap={16}>
    <Heading>【掉落概率】</Heading>
    <Text look="note" width={WIDTH}>
      公布的概率是大量召唤的统计结果，已经算上了必出。次数不多时，可能与概率有出入，请理性消费。
    </Text>
    <Pool name="【友情召唤】" node={view.heroPreviewBtn1}>
      <Text ref={view.label2} width={WIDTH - 56} />
    </Pool>
    <Pool name="【高级召唤】" node={view.heroPreviewBtn2}>
      <Text ref={view.label3} width={WIDTH - 56} />
    </Pool>
    <Heading>【特殊说明】</Heading>
    <Column gap={8} cross="start">
      <Text size={28} width={WIDTH}>
        高级召唤每次都可能来一位5星食灵。连续29次没有，第30次必来一位；来过5星，次数从头算起。新坊主的前10次里，必有一位。
      </Text>
      <Text size={28} width={WIDTH}>
        每请100位食灵，大约有2位会带着双胞胎一起来。
      </Text>
    </Column>
  </Popup>
))
