/*
 * Lays out the popup for choosing which heroes to lend, with a count, a filtered grid and a
 * confirm button.
 */
import { prefab } from '#engine'
import { HelpConfigCell } from '#game/play/friend/help/HelpConfigCell'
import { HelpConfigView } from '#game/play/friend/help/HelpConfigView'
import { Button, Image, List, ListBox, ListRow, Popup, Text } from '#kit'
import { HeroFilterBar } from '../../hero/filter'

/**
 * The name is the one node bound to the cell.
 */
const sample = prefab(HelpConfigCell, view => (
  <ListRow width={180} height={208} frame="row">
    <Image url="img/icon/itembowl-of-rice_orange" width={120} height={120} y={22} />
    <Text ref={view.labName} look="note" bottom={20} centerX={0} />
  </ListRow>
))

/**
 * The list's 952 holds five columns: 5 × 180 + 4 × 12 = 948. A wider cell or gap would drop the
 * fifth.
 */
export default prefab(HelpConfigView, view => (
  <Popup title="助战食灵设置" close={view.btnClose} width={1056} pad={[96, 20, 56, 20]}>
    <Text ref={view.labNum} look="note" />
    <ListBox flow="free" width={984} height={900}>
      <List ref={view.list} cell={sample} gap={12} width={952} height={868} />
    </ListBox>
    <HeroFilterBar ref={view.filter} />
    <Button node={view.btnOk}>确定</Button>
  </Popup>
))
