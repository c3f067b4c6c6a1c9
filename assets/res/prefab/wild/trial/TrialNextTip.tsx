/*
 * Shows a preview of the next period in a popup: a name, a picture and a time, which
 * TrialNextTipView fills, above a confirm button.
 */
import { prefab } from '#engine'
import { TrialNextTipView } from '#game/play/wild/trial/TrialNextTipView'
import { Button, CloseHint, Image, Popup, Text } from '#kit'

export default prefab(TrialNextTipView, view => (
  <Popup title="下期预告" width={800}>
    <Text ref={view.name1} look="heading" size={40} />
    <Image ref={view.icon} width={160} height={160} />
    <Text ref={view.time} look="good" />
    <Button node={view.btnYes}>确定</Button>
    <CloseHint />
  </Popup>
))
