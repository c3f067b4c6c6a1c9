/*
 * Builds the ranking of the element temple on the shared RankScreen, with one scrolling tab per
 * camp.
 */
import { prefab } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { RankElementTempleView } from '#game/play/rank/RankElementTempleView'
import { campNames, ScrollTabs } from '#kit'
import { RankScreen, rankRow } from '../../rank/list'

/**
 * Drops the unused entry 0. There is no overall tab here, so camp 1 sits at index 0 and gets the
 * dot RankType1Tower0 + 0, camp 2 the next value, and so on.
 */
const rooms = campNames.slice(1)

export default prefab(RankElementTempleView, view => (
  <RankScreen view={view} title={view.labTitle} value="关卡" reward="奖励预览" cell={rankRow}>
    <ScrollTabs
      ref={view.tab}
      labels={rooms.map(camp => `${camp}族`)}
      dotTypes={rooms.map((_, index) => [DotType.RankType1Tower0 + index])}
      width={780}
      tabWidth={140}
      centerX={-134}
      top={0}
    />
  </RankScreen>
))
