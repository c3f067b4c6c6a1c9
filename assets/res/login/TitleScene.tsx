import { type LayoutNode, use } from '#engine'
import { Breath } from '#game/play/login/Breath'
import { Area, Backdrop, type Children, Image, type Place } from '#kit'

interface Member {
  id: number
  x: number
  y: number
  size: number
}

/** Spirits that greet the player, as soon as they are there. */
export const Crowd = ({ members, ...place }: Place & { members: readonly Member[] }): LayoutNode => (
  <Area {...place}>
    {members.map(({ id, x, y, size }, i) => (
      <Image
        url={`img/hero/full${id}`}
        late
        width={900 * size}
        height={1080 * size}
        anchorY={0}
        x={x}
        y={y - 540 * size}
        add={[use(Breath, { seconds: 1.9 + 0.27 * i })]}
      />
    ))}
  </Area>
)

/** The food street behind the windows of the login road, with the game's name; children stand before it. */
export const TitleScene = ({ children, ...place }: Place & { children?: Children }): LayoutNode => (
  <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0} {...place}>
    <Backdrop url="img/login/street" />
    <Image url="img/login/logo" late width={890} height={430} top={96} centerX={0} />
    {children}
  </Area>
)
