/*
 * Lays out the details of a floor: its prizes in a line, then its clear records in a column, with
 * a note for when there are none. The record cell passes its view on to the shared PassRecordRow,
 * which draws the row.
 */
import { prefab } from '#engine'
import { LarderFloorInfoRecordCell } from '#game/play/wild/larder/LarderFloorInfoRecordCell'
import { LarderFloorInfoView } from '#game/play/wild/larder/LarderFloorInfoView'
import { Empty, FullList, Heading, Popup } from '#kit'
import { wildPrize } from '../../../wild/prize'
import { PassRecordRow } from '../../../zhuxian/passRecord'

const record = prefab(LarderFloorInfoRecordCell, view => <PassRecordRow view={view} statistics="数据" />)

export default prefab(LarderFloorInfoView, view => (
  <Popup title="关卡信息" close={view.btnClose}>
    <Heading>【奖励】</Heading>
    <FullList ref={view.rewards} cell={wildPrize} gap={24} />
    <Heading>【通关记录】</Heading>
    <FullList ref={view.records} cell={record} flow="column" gap={12} />
    <Empty node={view.labNone}>暂无通关记录</Empty>
  </Popup>
))
