/*
 * Lays out the page of incoming friend requests, with a count above the list and refuse-all and
 * accept-all buttons below it. ApplyCell answers one request, ApplyView the whole list.
 */
import { prefab } from '#engine'
import { ApplyCell } from '#game/play/friend/ApplyCell'
import { ApplyView } from '#game/play/friend/ApplyView'
import { Area, Button, Empty, List, ListBox, Row, Text } from '#kit'
import { PlayerRow } from '../../friends/parts'

/**
 * The list takes its width from here as well as the row.
 */
const WIDTH = 816

/**
 * These btnRefuse and btnAccept belong to the cell; the page binds nodes of the same names on
 * ApplyView, so mixing up the two views would turn a single answer into a bulk one.
 */
const applicationRow = prefab(ApplyCell, view => (
  <PlayerRow view={view} width={WIDTH}>
    <Button node={view.btnRefuse} kind="quiet" size="small">
      拒绝
    </Button>
    <Button node={view.btnAccept} size="small">
      接受
    </Button>
  </PlayerRow>
))

/** A page of the friend management. */
export default prefab(ApplyView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Text ref={view.labNum} look="note" left={16} top={12} />
    <ListBox flow="free" left={0} right={0} top={60} bottom={124}>
      <List ref={view.list} cell={applicationRow} width={WIDTH} gap={4} top={16} bottom={16} centerX={0} />
      <Empty node={view.empty} active={false}>
        还没有人来敲门
      </Empty>
    </ListBox>
    <Row bottom={4} centerX={0} gap={40}>
      <Button node={view.btnRefuse} kind="quiet">
        一键拒绝
      </Button>
      <Button node={view.btnAccept}>一键接受</Button>
    </Row>
  </Area>
))
