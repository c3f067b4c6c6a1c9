/*
 * Builds the whole screen for a won battle as one full-size tree. The view's fields are passed to
 * the nodes as `node` and `ref`, so each part that the view fills or switches is tied to its field
 * here. Later nodes lie over earlier ones: the backdrop has to come first, and a mode's children
 * come after the reward panel but before the foot.
 */
import type { Children, Fields, LayoutNode } from '#engine'
import type { BattleWinView } from '#game/play/battle/win/BattleWinView'
import { Area, Backdrop, Effect, Heading, List, namedItemCell, Panel, skin, Text } from '#kit'
import { BestHero, Brief, Foot, Headline } from './result'

/** A victory; modes show their own things as children. */
export const Victory = ({
  view,
  rewardY = -434,
  children,
}: {
  /**
   * `openParam` is left out because no node here needs it, so a caller only has to bring the
   * fields that are laid out.
   */
  view: Omit<Fields<BattleWinView>, 'openParam'>
  /** Modes that tell more have less to give. */
  rewardY?: number
  children?: Children
}): LayoutNode => (
  <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0}>
    <Backdrop url="img/battle/win" />
    <BestHero node={view.modelBox} model={view.model} mood="cheer" />
    <Effect url="ui/common/confetti" y={560} />
    <Headline node={view.nodeTitle} label={view.labHeadline} mode={view.labTitle} ink="#8a2a10" words="挑战成功">
      <Area left={0} right={0} top={0} bottom={0} add={[skin('ribbon')]} />
    </Headline>
    <Brief camp={view.camp} heroName={view.heroName} statistics={view.statistics} y={-116} />
    <Panel node={view.rewardBox} flow="free" width={944} height={484} y={rewardY}>
      <Heading top={16} centerX={0}>
        获得奖励
      </Heading>
      <List
        ref={view.listReard}
        center={view.rewardCenter}
        cell={namedItemCell}
        width={888}
        height={384}
        gap={8}
        bottom={28}
        centerX={0}
      />
    </Panel>
    <Text ref={view.labTip} look="count" size={30} width={900} fit align="center" y={-240} />
    {children}
    <Foot back={view.return} sure={view.sure} sureLabel={view.labSure} labCD={view.labCD} bottom={92} centerX={0} />
  </Area>
)
