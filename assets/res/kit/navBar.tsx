import type { LayoutNode, Node, Sink } from '#engine'
import { RoundButton } from './button'
import { type Flow, Row } from './place'
import { ScrollTabs, type ScrollTabsProps } from './scrollTabs'
import { Frame } from './skin'
import { barHeights } from './window'

/** The wood of a screen's foot; it goes on below the home line of a phone. */
export const FootGround = (): LayoutNode => <Frame frame="bottomBar" left={0} right={0} top={0} bottom={-200} />

export interface NavBarProps extends Flow {
  /** The way out, in the left corner. */
  back?: Sink<Node>
}

/** The wooden foot of a screen, on which tall tabs stand. */
export const NavBar = ({ back, children, ...props }: NavBarProps): LayoutNode => (
  <Row left={0} right={0} bottom={0} height={barHeights.bottom} align="center" cross="end" {...props}>
    <FootGround />
    {children}
    {back && <RoundButton face="back" node={back} left={16} bottom={24} />}
  </Row>
)

/** The foot of a screen that has more tall tabs than fit. */
export const ScrollNavBar = ({
  back,
  ...tabs
}: Pick<NavBarProps, 'back'> & Omit<ScrollTabsProps, 'kind' | 'width'>): LayoutNode => (
  <NavBar back={back}>
    <ScrollTabs kind="nav" width={864} height={150} centerX={26} bottom={0} arrowRoom={72} tabWidth={180} {...tabs} />
  </NavBar>
)
