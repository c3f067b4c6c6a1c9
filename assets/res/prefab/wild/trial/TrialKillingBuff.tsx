/*
 * Lists the killing buffs in a popup, with a buff's name on the left of its row and its tip on the
 * right.
 */
import { prefab } from '#engine'
import { TrialKillingBuffCell } from '#game/play/wild/trial/TrialKillingBuffCell'
import { TrialKillingBuffView } from '#game/play/wild/trial/TrialKillingBuffView'
import { CloseHint, List, ListRow, Popup, Text } from '#kit'

/**
 * Six rows with their gaps take 6 * 112 + 5 * 10 = 722, just over the list's 720.
 */
const CELL = { width: 760, height: 112 }

const buff = prefab(TrialKillingBuffCell, view => (
  <ListRow {...CELL} frame="row">
    <Text ref={view.name1} look="heading" size={32} left={32} centerY={2} />
    <Text ref={view.tip} right={32} centerY={2} />
  </ListRow>
))

export default prefab(TrialKillingBuffView, view => (
  <Popup title="杀戮增益" width={872}>
    <List ref={view.list} cell={buff} width={CELL.width} height={720} gap={10} />
    <CloseHint />
  </Popup>
))
