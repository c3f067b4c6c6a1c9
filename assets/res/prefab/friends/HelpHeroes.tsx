/*
 * Lays out the page of heroes that can be borrowed: help and statistics buttons on top, the card
 * grid, and a filter bar below. The grid's margins sit in a Widget handed to view.place, so
 * HelpHeroView can reach them; 92 and 120 keep it clear of both bars.
 */
import { prefab, use, Widget } from '#engine'
import { HelpHeroCell, HelpHeroView } from '#game/play/friend/help/HelpHeroView'
import { Area, Button, Empty, List, RoundButton, Row } from '#kit'
import { HeroCard } from '../../hero/card'
import { HeroFilterBar } from '../../hero/filter'

/**
 * HeroCard binds its own nodes on the cell.
 */
const hero = prefab(HelpHeroCell, view => <HeroCard view={view} />)

/** A part of the page of borrowed heroes. */
export default prefab(HelpHeroView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Row top={0} right={24} gap={16}>
      <RoundButton face="help" node={view.btnTips} scale={0.8} />
      <Button node={view.btnStat} size="small" kind="quiet">
        统计
      </Button>
    </Row>
    <Area add={[use(Widget, { left: 8, right: 8, top: 92, bottom: 120 }, view.place)]}>
      <List ref={view.list} cell={hero} gap={12} pad={[8, 16]} left={0} right={0} top={0} bottom={0} />
      <Empty node={view.empty} active={false}>
        暂无该类型食灵
      </Empty>
    </Area>
    <HeroFilterBar ref={view.filter} bottom={8} centerX={0} />
  </Area>
))
