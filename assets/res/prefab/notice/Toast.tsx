import { prefab } from '#engine'
import { ToastView } from '#game/play/notice/ToastView'
import { Area, skin, Text } from '#kit'

/** Above what popups show in the middle of the screen. */
export const toastY = 420

export default prefab(ToastView, view => (
  <Area y={toastY}>
    <Area node={view.bg} width={400} height={72} add={[skin('toast')]}>
      <Text ref={view.lab} look="onDark" size={36} centerX={0} centerY={1} />
    </Area>
  </Area>
))
