/*
 * Lists records in a popup, with the look of a row taken from the shared PassRecordRow.
 */
import { prefab } from '#engine'
import { BattleRoyaleReplayCell } from '#game/play/battleRoyale/BattleRoyaleReplayCell'
import { BattleRoyaleReplayView } from '#game/play/battleRoyale/BattleRoyaleReplayView'
import { FullList, Popup } from '#kit'
import { PassRecordRow } from '../../zhuxian/passRecord'

/**
 * The whole cell is passed on, so BattleRoyaleReplayCell has to offer the fields that
 * PassRecordRow reads.
 */
const recordCell = prefab(BattleRoyaleReplayCell, view => <PassRecordRow view={view} />)

export default prefab(BattleRoyaleReplayView, view => (
  <Popup title={view.labTitle} close={view.btnClose}>
    <FullList ref={view.list} cell={recordCell} flow="column" gap={12} />
  </Popup>
))
