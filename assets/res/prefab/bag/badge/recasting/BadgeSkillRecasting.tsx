/*
 * Recasts only the skills of a badge, using the same shared head, skill, lucky and button parts as
 * the other recast popups. The link and the lucky panel are direct children of the popup, with no
 * common node to hide them together.
 */
import { prefab } from '#engine'
import { BadgeSkillRecastingView } from '#game/play/bag/badge/recasting/BadgeSkillRecastingView'
import { Cell, costCell, FullList, ListBox, Popup } from '#kit'
import { luckyPanel, RECAST_WIDTH, RecastHead, recastButtons, recastSkills, SkillsLink } from '../../../../bag/recast'

export default prefab(BadgeSkillRecastingView, view => (
  <Popup title="技能重铸" close={view.close} help={view.tip} width={RECAST_WIDTH + 96} gap={16}>
    <RecastHead view={view} />
    <ListBox width={RECAST_WIDTH} pad={[16, 28, 24, 28]}>
      <Cell of={recastSkills} ref={view.skills} />
    </ListBox>
    <SkillsLink node={view.look} />
    <Cell of={luckyPanel} ref={view.lucky} />
    <FullList ref={view.cost} cell={costCell} gap={48} />
    <Cell of={recastButtons} ref={view.buttons} />
  </Popup>
))
