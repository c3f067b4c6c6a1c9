/*
 * Lays out the form for a guild's name and declaration, with one button to save both.
 */
import { prefab } from '#engine'
import { GuildNoticeView } from '#game/play/guild/GuildNoticeView'
import { Button, Input, Popup, Text } from '#kit'

/**
 * The limits 6 and 40 are also written out in the placeholders, so change both together.
 */
export default prefab(GuildNoticeView, view => (
  <Popup title="协会招牌" close={view.btnClose} width={760}>
    <Text look="note">协会名字</Text>
    <Input ref={view.inputName} placeholder="最多六个字" maxLength={6} width={600} />
    <Text look="note">宣言</Text>
    <Input ref={view.inputDeclaration} placeholder="最多四十个字" maxLength={40} width={600} height={140} multiline />
    <Button node={view.btnYes}>保存</Button>
  </Popup>
))
