/*
 * Composes the screen after a lost fight from the shared result parts: backdrop, sad figure,
 * headline and a short summary, then a panel with four ways to improve and the closing buttons.
 * All of them bind to the one view passed in, and the order of the elements is also the order in
 * which they are drawn.
 */
import type { Children, Fields, LayoutNode, Node, Sink } from '#engine'
import type { BattleLoseView } from '#game/play/battle/lose/BattleLoseView'
import { Area, Backdrop, Column, Effect, Heading, Image, Panel, press, Row, Text } from '#kit'
import { BestHero, Brief, Foot, Headline } from './result'

/**
 * A picture with a caption that acts as one button, since the press sits on the column around
 * both.
 */
const Way = ({ node, icon, children }: { node: Sink<Node>; icon: string; children: string }): LayoutNode => (
  <Column node={node} gap={4} width={172} add={[press(undefined, 1.1)]}>
    <Image url={icon} width={132} height={132} />
    <Text>{children}</Text>
  </Column>
)

/** A defeat, with ways to grow stronger; modes show their own things as children. */
export const Defeat = ({
  view,
  children,
}: {
  /**
   * `openParam` is not a part of the layout, so callers need not supply it.
   */
  view: Omit<Fields<BattleLoseView>, 'openParam'>
  /**
   * Drawn over the panel but under the closing buttons, so what a mode adds can't cover those.
   */
  children?: Children
}): LayoutNode => (
  <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0}>
    <Backdrop url="img/battle/lose" />
    <BestHero node={view.modelBox} model={view.model} mood="glum" />
    <Effect url="ui/common/rain" />
    <Headline node={view.nodeTitle} mode={view.labTitle} ink="#2a3a5c" color="#e3eef8" words="挑战失败" />
    <Brief camp={view.camp} heroName={view.heroName} statistics={view.statistics} y={-116} />
    <Panel width={944} height={336} y={-376} gap={28} pad={[28, 28, 32, 28]}>
      <Heading width={720}>您可以通过以下方式变强</Heading>
      <Row gap={48}>
        <Way node={view.zftz} icon="img/position/set/atlas/lineup_icon_1">
          阵法调整
        </Way>
        <Way node={view.slpy} icon="img/city/atlas/tab_hero">
          食灵培养
        </Way>
        <Way node={view.zjpy} icon="img/city/atlas/tab_leader">
          主角培养
        </Way>
        <Way node={view.wybq} icon="img/city/atlas/tab_story">
          我要变强
        </Way>
      </Row>
    </Panel>
    {children}
    <Foot back={view.return} sure={view.sure} labCD={view.labCD} bottom={92} centerX={0} />
  </Area>
)
