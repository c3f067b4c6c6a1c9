/*
 * Lays out the level-up result: a success title above two skill rows, each showing the skill
 * before and after with an arrow between. The row handles let the view control a pair as a whole.
 */
import { type Label, type LayoutNode, type Node, prefab, type Sink } from '#engine'
import { BadgeLevelUpView } from '#game/play/bag/badge/strengthening/BadgeLevelUpView'
import { CloseHint, Column, Frame, ItemSpot, Popup, Row, SuccessTitle, Text } from '#kit'

const Skill = ({ node, label }: { node: Sink<Node>; label: Sink<Label> }): LayoutNode => (
  <Column gap={8} width={220}>
    <ItemSpot node={node} size={128} />
    <Text ref={label} look="note" width={220} fit align="center" />
  </Column>
)

/**
 * A row needs 568: two columns of 220, an arrow of 64 and two gaps of 32. That fits the 608 left
 * after the side padding.
 */
export default prefab(BadgeLevelUpView, view => (
  <Popup width={720} pad={[112, 56, 72, 56]}>
    <SuccessTitle title="恭喜升级" top={-36} centerX={0} />
    {[0, 1].map(i => (
      <Row node={view.rows[i]} gap={32}>
        <Skill node={view.l[i]!} label={view.llab[i]!} />
        <Frame frame="arrow" width={64} height={67} />
        <Skill node={view.r[i]!} label={view.rlab[i]!} />
      </Row>
    ))}
    <CloseHint />
  </Popup>
))
