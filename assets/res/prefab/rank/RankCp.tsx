/*
 * Builds the power ranking on the shared RankScreen and adds a second set of header, rows, empty
 * notice and own value for the camp scores. The view holds both sets through separate fields.
 */
import { prefab } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { RankCpView } from '#game/play/rank/RankCpView'
import { RankListCell } from '#game/play/rank/RankListCell'
import { campNames, Empty, ScrollTabs, Text } from '#kit'
import { COLUMNS, Heads, RankRow, RankScreen, Rows, rankRow } from '../../rank/list'

const campRow = prefab(RankListCell, view => <RankRow view={view} plain />)
/**
 * The first entry of campNames is skipped, since camps count from 1. The overall ranking takes
 * index 0 instead, so index and camp number agree.
 */
const labels = ['战力排名', ...campNames.slice(1).map(camp => `${camp}系评分`)]

/**
 * Dot types are computed as RankType2Cp0 + index, so tab 0 uses RankType2Cp0 and tab 3 the value
 * three above it. The enum members must stay consecutive and in tab order.
 */
export default prefab(RankCpView, view => (
  <RankScreen
    view={view}
    title={view.labTitle}
    value="战力"
    heads={view.yeqian}
    cell={rankRow}
    inList={[
      <Heads node={view.yeqian6xi} value="评分" plain />,
      <Rows list={view.list6xi} cell={campRow} />,
      <Empty node={view.noneImg6xi}>什么都没有</Empty>,
    ]}
    inOwn={<Text ref={view.labValue6xi} look="number" size={32} x={COLUMNS[2]} />}
  >
    <ScrollTabs
      ref={view.tab}
      labels={labels}
      dotTypes={labels.map((_, index) => [DotType.RankType2Cp0 + index])}
      width={780}
      centerX={-134}
      top={0}
    />
  </RankScreen>
))
