/*
 * Lays out the popup for recasting badge attributes as a head and two sections built by one
 * factory. Each section binds its own attributes, cost list and buttons, so either can be recast
 * without the other.
 */
import { prefab } from '#engine'
import { AttrSection, BadgeAttrRecastingView } from '#game/play/bag/badge/recasting/BadgeAttrRecastingView'
import { Cell, Column, costCell, FullList, ListBox, Popup } from '#kit'
import { RECAST_WIDTH, RecastHead, recastAttrs, recastButtons } from '../../../../bag/recast'

/**
 * The attribute cell is made once per call, outside the view callback, so title and count are
 * fixed when the module loads; a new count needs a new section prefab.
 */
const section = (title: string, count: number) => {
  const attrs = recastAttrs(title, count)
  return prefab(AttrSection, view => (
    <Column gap={16}>
      <ListBox width={RECAST_WIDTH} pad={[16, 28, 24, 28]}>
        <Cell of={attrs} ref={view.attrs} />
      </ListBox>
      <FullList ref={view.cost} cell={costCell} gap={48} />
      <Cell of={recastButtons} ref={view.buttons} />
    </Column>
  ))
}
const base = section('【基础属性】', 2)
const level = section('【进阶属性】', 3)

export default prefab(BadgeAttrRecastingView, view => (
  <Popup title="属性重铸" close={view.close} help={view.tip} width={RECAST_WIDTH + 96} gap={24}>
    <RecastHead view={view} />
    <Cell of={base} ref={view.base} />
    <Cell of={level} ref={view.level} />
  </Popup>
))
