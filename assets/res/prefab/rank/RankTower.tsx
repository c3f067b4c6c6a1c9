/*
 * Lays out the tower ranking screen on the shared ranking frame and row, adding only a strip of
 * scrolling tabs, one for each tower.
 */
import { prefab } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { RankTowerView } from '#game/play/rank/RankTowerView'
import { ScrollTabs } from '#kit'
import { RankScreen, rankRow } from '../../rank/list'

/**
 * Order matters: a name's index is added to DotType.RankType1Tower0, so the seventh name gets that
 * value plus 6.
 */
const towers = ['缚灵之塔', '灼热之境', '水月之间', '苍翠之渊', '厚土之柱', '圣辉之耀', '永暗之棺']

export default prefab(RankTowerView, view => (
  <RankScreen view={view} title={view.labTitle} value="层数" cell={rankRow}>
    <ScrollTabs
      ref={view.tab}
      scroll={view.tabScroll}
      labels={towers}
      dotTypes={towers.map((_, index) => [DotType.RankType1Tower0 + index])}
      width={780}
      centerX={-134}
      top={0}
    />
  </RankScreen>
))
