/*
 * Lays out the hero bag: a count with a button to expand it, the list of hero cards and a filter
 * bar at the bottom.
 */
import { prefab } from '#engine'
import { HeroBagCell } from '#game/play/hero/HeroBagCell'
import { HeroBagView } from '#game/play/hero/HeroBagView'
import { Area, Empty, Frame, guideKey, List, press, RedDot, Row, skin, Tag, Text } from '#kit'
import { HeroCard } from '../../hero/card'
import { HeroFilterBar } from '../../hero/filter'

/**
 * The team mark binds both its node and its label: the node to show or hide it, the label to write
 * the team.
 */
const heroCell = prefab(HeroBagCell, view => (
  <HeroCard view={view}>
    <Tag node={view.teamMark} ref={view.labTeam} color="#4ea72e" left={4} top={58} />
    <RedDot node={view.dot} right={-4} top={-4} />
  </HeroCard>
))

/** A page of the hero window. */
export default prefab(HeroBagView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Row top={4} right={32} pad={[0, 8, 0, 28]} gap={16} add={[skin('currency')]}>
      <Text look="onDark">食灵</Text>
      <Text ref={view.labCount} look="count" size={30} />
      <Frame frame="plus" node={view.btnExpand} width={56} height={58} add={[press(undefined, 1.15, 'btn_coin')]} />
    </Row>
    <List ref={view.list} cell={heroCell} gap={12} pad={[8, 16]} left={24} right={24} top={80} bottom={172} />
    <Area width={190} height={240} left={40} top={88} add={[guideKey('yx_diyige')]} />
    <Empty node={view.empty} centerX={0} centerY={0}>
      暂无该类型食灵
    </Empty>
    <HeroFilterBar ref={view.filter} bottom={60} centerX={0} />
  </Area>
))
