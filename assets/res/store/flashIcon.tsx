import { prefab } from '#engine'
import { FgIcon } from '#game/play/flashGift/FgIcon'
import { Area, CountDown, Image, press } from '#kit'

/** A present that won't wait, with the time that is left. */
export const flashGiftIcon = prefab(FgIcon, view => (
  <Area width={112} height={128} add={[press(undefined, 1.12)]}>
    <Area node={view.icon} width={103} height={100} top={0} centerX={0}>
      <Image url="img/enter/icon/present_red" width={100} height={100} />
    </Area>
    <CountDown ref={view.labTime} look="count" size={23} bottom={0} centerX={0} />
  </Area>
))
