import type { LayoutNode } from '#engine'
import { Area, type Children, Image, type Place } from '#kit'

/** The food street behind the windows of the login road, with the game's name; children stand before it. */
export const TitleScene = ({ children, ...place }: Place & { children?: Children }): LayoutNode => (
  <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0} {...place}>
    <Image url="img/login/street" width={1080} height={2400} />
    <Image url="img/login/logo" width={890} height={430} top={96} centerX={0} />
    {children}
  </Area>
)
