/*
 * Lays out a popup that breaks the leader's attributes down by source, one section for the base
 * values, one for hallows and one for skills. The sections share one layout and differ in caption
 * and in the sinks they fill.
 */
import { type LayoutNode, type Node, prefab, type Sink } from '#engine'
import type { FullList as ListPart } from '#game/base/ui/comp/FullList'
import type { Attr } from '#game/base/util/tool/AttrTool'
import { MasterAttrDetailView } from '#game/play/master/attr/MasterAttrDetailView'
import { attrCell, CloseHint, Column, FullList, Heading, Popup } from '#kit'

const WIDTH = 840

const Section = ({
  node,
  list,
  children,
}: {
  /**
   * Optional handle on the whole section, so that hiding it takes the heading away with the list.
   * The base section passes none and therefore stays in place.
   */
  node?: Sink<Node>
  list: Sink<ListPart<Attr>>
  children: string
}): LayoutNode => (
  <Column node={node} gap={16}>
    <Heading>{children}</Heading>
    <FullList ref={list} cell={attrCell} flow="grid" width={812} gap={12} />
  </Column>
)

export default prefab(MasterAttrDetailView, view => (
  <Popup title="属性详情" width={WIDTH + 112}>
    <Section list={view.baseList}>基础属性</Section>
    <Section node={view.hallowNode} list={view.hallowList}>
      圣器加成
    </Section>
    <Section node={view.skillNode} list={view.skillList}>
      圣技加成
    </Section>
    <CloseHint />
  </Popup>
))
