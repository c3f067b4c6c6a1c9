/*
 * Lays out a read-only look at a guild: its flag, name and declaration above the list of its
 * members. Closing is the one action bound here.
 */
import { prefab } from '#engine'
import { GuildDetailCell, GuildDetailView } from '#game/play/guild/GuildDetailView'
import { Cell, Column, List, ListBox, Popup, Row, Text } from '#kit'
import { PlayerRow } from '../../friends/parts'
import { guildFlag } from '../../guild/flag'

/**
 * Leaves 16 at either side of the 848 box.
 */
const WIDTH = 816

/**
 * Adds just the post to the common player row, with no buttons.
 */
const memberRow = prefab(GuildDetailCell, view => (
  <PlayerRow view={view} width={WIDTH}>
    <Text ref={view.labPost} look="heading" size={30} />
  </PlayerRow>
))

/**
 * The declaration is held to 560 by 72.
 */
export default prefab(GuildDetailView, view => (
  <Popup title="协会" close={view.btnClose}>
    <Row gap={32}>
      <Cell of={guildFlag} ref={view.flag} />
      <Column gap={12} cross="start">
        <Text ref={view.labName} look="heading" size={38} />
        <Text ref={view.labMembers} look="note" />
        <Text ref={view.labDeclaration} look="note" width={560} height={72} valign="top" />
      </Column>
    </Row>
    <ListBox flow="free" width={848} height={840}>
      <List ref={view.list} cell={memberRow} width={WIDTH} gap={4} top={16} bottom={16} centerX={0} />
    </ListBox>
  </Popup>
))
