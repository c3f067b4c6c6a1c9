/*
 * Recasts a badge as a whole: attributes and skills share one list box, and a single cost list and
 * button row serve both.
 */
import { prefab } from '#engine'
import { BadgeRecastingView } from '#game/play/bag/badge/recasting/BadgeRecastingView'
import { Cell, Column, costCell, FullList, ListBox, Popup } from '#kit'
import {
  luckyPanel,
  RECAST_WIDTH,
  RecastHead,
  recastAttrs,
  recastButtons,
  recastSkills,
  SkillsLink,
} from '../../../../bag/recast'

const attrs = recastAttrs('【基础属性】', 2)

/**
 * The skills link and the lucky panel hang under the one node view.luck, so hiding it removes both
 * while the cost and buttons stay.
 */
export default prefab(BadgeRecastingView, view => (
  <Popup title="徽章重铸" close={view.close} help={view.tip} width={RECAST_WIDTH + 96} gap={16}>
    <RecastHead view={view} />
    <ListBox width={RECAST_WIDTH} pad={[16, 28, 24, 28]} gap={16}>
      <Cell of={attrs} ref={view.attrs} />
      <Cell of={recastSkills} ref={view.skills} />
    </ListBox>
    <Column node={view.luck} gap={8}>
      <SkillsLink node={view.look} />
      <Cell of={luckyPanel} ref={view.lucky} />
    </Column>
    <FullList ref={view.cost} cell={costCell} gap={48} />
    <Cell of={recastButtons} ref={view.buttons} />
  </Popup>
))
