/*
 * Lays out the popup that lists ways to raise the manor's bonus, with tabs above the list and
 * totals below it. The view gets the tabs, their labels and dots, and each row binds to
 * ManorHallBonusUpCell.
 */
import { prefab } from '#engine'
import { ManorHallBonusUpCell } from '#game/play/manor/hall/ManorHallBonusUpCell'
import { ManorHallBonusUpView } from '#game/play/manor/hall/ManorHallBonusUpView'
import { Button, Column, List, ListRow, Panel, Popup, Rich, ScrollTabs, Text } from '#kit'

const CELL = { width: 896, height: 176 }
/**
 * view.tabNames must hold twice this many labels, 14 in all, and view.tabDots has to match the
 * tabs too.
 */
const TABS = 7

/**
 * The button and the closed text occupy the same place at the right, so the cell should show one
 * at a time.
 */
const lineCell = prefab(ManorHallBonusUpCell, view => (
  <ListRow {...CELL} frame="row">
    <Column left={32} centerY={4} gap={8} cross="start">
      <Text ref={view.title} look="heading" size={30} />
      <Rich ref={view.next} look="note" width={620} />
      <Rich ref={view.now} size={26} width={620} />
    </Column>
    <Button node={view.btnGo} dot={view.dot} size="small" right={28} centerY={4}>
      前往
    </Button>
    <Text ref={view.closed} look="note" width={184} align="center" right={28} centerY={4} />
  </ListRow>
))

/**
 * Each tab takes two labels that lie TABS apart in one flat array: tab 0 uses entries 0 and 7, tab
 * 6 uses 6 and 13.
 */
export default prefab(ManorHallBonusUpView, view => (
  <Popup title="提升加成" close={view.btnClose} width={1000}>
    <ScrollTabs
      ref={view.tab}
      labels={Array.from({ length: TABS }, () => '')}
      names={Array.from({ length: TABS }, (_, index) => [view.tabNames[index]!, view.tabNames[TABS + index]!])}
      dots={view.tabDots}
      width={840}
    />
    <List ref={view.list} cell={lineCell} width={CELL.width} height={740} gap={8} />
    <Panel width={CELL.width} cross="start">
      <Rich ref={view.output} size={26} width={832} />
      <Rich ref={view.total} size={26} width={832} />
    </Panel>
    <Button node={view.btnGet} kind="quiet">
      前往领取
    </Button>
  </Popup>
))
