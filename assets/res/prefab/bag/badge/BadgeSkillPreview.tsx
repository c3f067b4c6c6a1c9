/*
 * Lays out a skill preview popup where four tiers of tabs sit above a two-column list. The view
 * reads the tab and refills the one shared list.
 */
import { prefab } from '#engine'
import { BadgeSkillPreviewCell, BadgeSkillPreviewView } from '#game/play/bag/badge/preView/BadgeSkillPreviewView'
import { ItemSpot, List, ListBox, ListRow, Popup, Tabs, Text } from '#kit'

const WIDTH = 848
/**
 * Two cells of 412 and a gap of 8 give 832, the list width; a wider cell would drop the grid to
 * one column.
 */
const CELL = { width: 412, height: 140 }

const skill = prefab(BadgeSkillPreviewCell, view => (
  <ListRow {...CELL} frame="row">
    <ItemSpot node={view.icon} size={108} left={16} centerY={2} />
    <Text ref={view.labName} left={144} centerY={2} width={248} fit />
  </ListRow>
))

export default prefab(BadgeSkillPreviewView, view => (
  <Popup title="技能预览" close={view.close} help={view.tip} width={WIDTH + 112}>
    <Tabs ref={view.tab} labels={['初级技能', '中级技能', '高级技能', '超级技能']} width={WIDTH} gap={8} />
    <ListBox pad={8}>
      <List ref={view.list} cell={skill} width={WIDTH - 16} height={960} gap={8} />
    </ListBox>
  </Popup>
))
