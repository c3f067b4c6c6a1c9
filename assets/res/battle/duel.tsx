/*
 * Composes the result screen of a duel for both outcomes from the shared parts, with replay and
 * share buttons between the summary and the closing row.
 */
import type { Fields, LayoutNode } from '#engine'
import type { QiecuoResultView } from '#game/play/battle/over/QiecuoResultView'
import { Area, Backdrop, Button, Effect, Row, skin } from '#kit'
import { BestHero, Brief, Foot, Headline } from './result'

/** The end of a fight for fun. */
export const Duel = ({
  view,
  won,
}: {
  /**
   * The two fields left out are not bound to anything here.
   */
  view: Omit<Fields<QiecuoResultView>, 'openParam' | 'onOpen'>
  /**
   * Read while the layout is built, so each outcome needs a layout of its own. When false it gives
   * the other backdrop, rain for confetti, pale words with a dark blue outline, an inactive ribbon
   * and SVP for MVP; the figure cheers either way.
   */
  won: boolean
}): LayoutNode => (
  <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0}>
    <Backdrop url={won ? 'img/battle/win' : 'img/battle/lose'} />
    <BestHero node={view.modelBox} model={view.model} mood="cheer" />
    {won ? <Effect url="ui/common/confetti" y={560} /> : <Effect url="ui/common/rain" />}
    <Headline
      node={view.nodeTitle}
      mode={view.labTitle}
      ink={won ? '#8a2a10' : '#2a3a5c'}
      color={won ? undefined : '#e3eef8'}
      words={won ? '挑战成功' : '挑战失败'}
    >
      <Area active={won} left={0} right={0} top={0} bottom={0} add={[skin('ribbon')]} />
    </Headline>
    <Brief camp={view.camp} heroName={view.heroName} statistics={view.statistics} best={won ? 'MVP' : 'SVP'} y={-116} />
    <Row y={-300} gap={32}>
      <Button node={view.replay} kind="quiet">
        回放
      </Button>
      <Button node={view.shareWorld} kind="quiet">
        世界分享
      </Button>
      <Button node={view.shareGuild} kind="quiet">
        联盟分享
      </Button>
    </Row>
    <Foot back={view.return} sure={view.sure} labCD={view.labCD} bottom={92} centerX={0} />
  </Area>
)
