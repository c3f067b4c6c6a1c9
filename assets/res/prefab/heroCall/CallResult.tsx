/*
 * Lays out the result of a call in layers: a dark ground, the shaded yard, the reveal, and then
 * the buttons to call again, confirm and share. HCCallResultView reaches the reveal through
 * layAni.
 */
import { prefab } from '#engine'
import { HCCallResultView } from '#game/play/heroCall/CallResult/HCCallResultView'
import { Area, Button, Cell, guideKey, palette, skin } from '#kit'
import { AgainButton } from '../../heroCall/again'
import { reveal, Yard } from '../../heroCall/reveal'
import { ShareButton } from '../../heroCall/share'

/**
 * The ground reaches 240 past the top and the bottom, so taller screens are covered too. The shade
 * is inside view.bg, so it moves and hides together with the yard.
 */
export default prefab(HCCallResultView, view => (
  <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0}>
    <Area left={0} right={0} top={-240} bottom={-240} color="#1d1a2c" add={[skin('white')]} />
    <Area node={view.bg}>
      <Yard />
      <Area width={1080} height={2600} color={palette.shade} opacity={120} add={[skin('white')]} />
    </Area>
    <Cell of={reveal} ref={view.layAni} left={0} right={0} top={0} bottom={0} />
    <AgainButton ref={view.btnAgain} label={view.labAgain} centerX={190} bottom={120} />
    <Button
      node={view.btnConfirm}
      kind="quiet"
      size="large"
      centerX={-190}
      bottom={120}
      add={[guideKey('callresult_confirm')]}
    >
      确定
    </Button>
    <ShareButton ref={view.btnShare} right={36} top={150} />
  </Area>
))
