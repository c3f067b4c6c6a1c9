/*
 * Lays out the members page: a note line on top, the list in the middle and a row of guild actions
 * at the bottom, with list rows built on the shared PlayerRow.
 */
import { prefab } from '#engine'
import { GuildMemberCell } from '#game/play/guild/GuildMemberCell'
import { GuildMembersView } from '#game/play/guild/GuildMembersView'
import { Area, Button, Column, List, ListBox, Row, Text } from '#kit'
import { PlayerRow } from '../../friends/parts'

/**
 * Sizes both the row and the list, so change it here and not in one of them.
 */
const WIDTH = 816

/**
 * PlayerRow receives the whole view, so the cell must satisfy what that shared row binds as well
 * as the three fields bound here.
 */
const memberRow = prefab(GuildMemberCell, view => (
  <PlayerRow view={view} width={WIDTH}>
    <Column gap={4} cross="end">
      <Text ref={view.labPost} look="heading" size={30} />
      <Text ref={view.labActive} look="note" />
    </Column>
    <Button node={view.btnManage} kind="quiet" size="small" width={136}>
      管理
    </Button>
  </PlayerRow>
))

/** A page of the guild's members. */
export default prefab(GuildMembersView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Text ref={view.labNum} look="note" left={16} top={12} />
    <ListBox flow="free" left={0} right={0} top={60} bottom={124}>
      <List ref={view.list} cell={memberRow} width={WIDTH} gap={4} top={16} bottom={16} centerX={0} />
    </ListBox>
    <Row bottom={4} centerX={0} gap={40}>
      <Button node={view.btnImpeach} kind="quiet">
        弹劾会长
      </Button>
      <Button node={view.btnQuit} kind="danger">
        退出协会
      </Button>
      <Button node={view.btnDisband} kind="danger">
        解散协会
      </Button>
    </Row>
  </Area>
))
