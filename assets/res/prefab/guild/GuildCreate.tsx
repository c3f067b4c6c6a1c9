/*
 * Lays out the popup for founding a guild: flag, name, declaration, price and a note on VIP.
 */
import { prefab } from '#engine'
import { GuildCreateView } from '#game/play/guild/GuildCreateView'
import { Button, Cell, Column, costCell, Input, Popup, Row, Text } from '#kit'
import { guildFlag } from '../../guild/flag'

/**
 * The limit of six characters stands both in maxLength and in the placeholder's words, and the
 * search field of the guild list uses it too, so change them together. The declaration allows 40
 * characters over several lines.
 */
export default prefab(GuildCreateView, view => (
  <Popup title="创建协会" close={view.btnClose} width={880}>
    <Row gap={40}>
      <Column gap={16}>
        <Cell of={guildFlag} ref={view.flag} />
        <Button node={view.btnFlag} kind="quiet" size="small">
          换一面
        </Button>
      </Column>
      <Column gap={16} cross="start">
        <Text look="note">协会名字</Text>
        <Input ref={view.inputName} placeholder="最多六个字" maxLength={6} width={480} />
        <Text look="note">宣言</Text>
        <Input
          ref={view.inputDeclaration}
          placeholder="来了就是一家人，碗自己洗。"
          maxLength={40}
          width={480}
          height={140}
          multiline
        />
      </Column>
    </Row>
    <Cell of={costCell} ref={view.cost} />
    <Text ref={view.labVip} look="note" />
    <Button node={view.btnYes}>创建</Button>
  </Popup>
))
