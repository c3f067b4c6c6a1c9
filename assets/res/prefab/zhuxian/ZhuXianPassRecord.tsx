/*
 * Lists the pass records of a stage under a heading; the view supplies heading and rows.
 */
import { prefab } from '#engine'
import { ZhuXianPassRecordCell } from '#game/play/zhuXian/ZhuXianPassRecordCell'
import { ZhuXianPassRecordView } from '#game/play/zhuXian/ZhuXianPassRecordView'
import { FullList, Popup, Text } from '#kit'
import { PassRecordRow } from '../../zhuxian/passRecord'

/**
 * The row's layout is PassRecordRow, imported from elsewhere; this only binds it to the cell
 * class.
 */
const recordCell = prefab(ZhuXianPassRecordCell, view => <PassRecordRow view={view} />)

export default prefab(ZhuXianPassRecordView, view => (
  <Popup title="通关记录" close={view.btnClose}>
    <Text ref={view.labTitle} look="heading" />
    <FullList ref={view.list} cell={recordCell} flow="column" gap={12} />
  </Popup>
))
