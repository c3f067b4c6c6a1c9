/*
 * Reports a finished level up with the level and the new affairs; no button is bound, just the
 * closing hint.
 */
import { prefab } from '#engine'
import { GuildAffairsSuccessView } from '#game/play/guild/affairs/GuildAffairsSuccessView'
import { CloseHint, Popup, Text } from '#kit'

export default prefab(GuildAffairsSuccessView, view => (
  <Popup title="升级成功" width={760}>
    <Text ref={view.labLevel} look="heading" />
    <Text look="note">新的差事</Text>
    <Text ref={view.labNew} width={600} align="center" />
    <CloseHint />
  </Popup>
))
