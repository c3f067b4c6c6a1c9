/*
 * Lays out the six-axis ability chart, handing a Graphics pen and six dots to the view while the
 * captions stay fixed here.
 */
import { Graphics, prefab, use } from '#engine'
import { HeroRadarChartView } from '#game/play/hero/radarChart/HeroRadarChartView'
import { Area, CloseHint, Popup, skin, Text } from '#kit'

/** Around the chart, the first one above it. */
const abilities = ['(爆发)', '(群伤)', '(恢复)', '(控制)', '(辅助)', '(防御)']
/**
 * Caption distance from the centre, at 60 degrees per axis. Axis 0 lands at (0, 206), axis 1 at
 * about (196, 103); the extra 20 widens only x.
 */
const REACH = 206

export default prefab(HeroRadarChartView, view => (
  <Popup title="能力分布" width={720}>
    <Area width={600} height={520}>
      <Area add={[use(Graphics, {}, view.pen)]} />
      {abilities.map((_, axis) => (
        <Area node={view.dots[axis]} width={18} height={18} color="#8077ff" add={[skin('whiteRound')]} />
      ))}
      {abilities.map((name, axis) => (
        <Text
          look="heading"
          size={28}
          x={Math.sin((axis * Math.PI) / 3) * (REACH + 20)}
          y={Math.cos((axis * Math.PI) / 3) * REACH}
        >
          {name}
        </Text>
      ))}
    </Area>
    <CloseHint />
  </Popup>
))
