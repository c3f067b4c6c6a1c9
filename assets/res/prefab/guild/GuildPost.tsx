/*
 * Lays out the popup for managing one member: who it is on top, and the actions on that member
 * below.
 */
import { prefab } from '#engine'
import { GuildPostView } from '#game/play/guild/GuildPostView'
import { Button, Cell, Column, Popup, Row, Text } from '#kit'
import { playerHead } from '../../player/head'

/**
 * The five buttons are laid out unconditionally, with nothing here that depends on rank. The head
 * is a nested cell, reached through view.head rather than through fields of its own.
 */
export default prefab(GuildPostView, view => (
  <Popup title="成员管理" close={view.btnClose} width={760}>
    <Row gap={28}>
      <Cell of={playerHead} ref={view.head} />
      <Column gap={8} cross="start">
        <Text ref={view.labName} look="heading" />
        <Text ref={view.labPost} look="note" />
      </Column>
    </Row>
    <Button node={view.btnVice} kind="quiet" width={440}>
      任命为副会长
    </Button>
    <Button node={view.btnElder} kind="quiet" width={440}>
      任命为长老
    </Button>
    <Button node={view.btnRecall} kind="quiet" width={440}>
      免去职位
    </Button>
    <Button node={view.btnAbdicate} kind="quiet" width={440}>
      转让会长
    </Button>
    <Button node={view.btnRemove} kind="danger" width={440}>
      请出协会
    </Button>
  </Popup>
))
