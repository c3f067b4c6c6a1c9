/*
 * Presents a title picture as a prize over turning or still rays, with a text and a button to
 * confirm.
 */
import { prefab, Sprite, use } from '#engine'
import { TitleImg } from '#game/base/ui/comp/TitleImg'
import { BattleRoyaleCompleteView } from '#game/play/battleRoyale/BattleRoyaleCompleteView'
import { Area, Button, Effect, Popup, Text } from '#kit'

/**
 * The rays are declared first and so lie behind the prize. Sprite and TitleImg sit on one node,
 * and it is the TitleImg that reaches the view as `prize`.
 */
export default prefab(BattleRoyaleCompleteView, view => (
  <Popup title={view.labTitle} width={860}>
    <Area width={700} height={300}>
      <Effect url="ui/common/rays" scale={0.8} />
      <Area add={[use(Sprite), use(TitleImg, {}, view.prize)]} scale={1.5} />
    </Area>
    <Text ref={view.labPrize} width={720} align="center" />
    <Button node={view.btnSure}>确定</Button>
  </Popup>
))
