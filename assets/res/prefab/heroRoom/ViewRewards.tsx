/*
 * Popup with the rewards for reaching set numbers of orders. It nests three levels: the popup
 * holds one panel, the panel ten stage cells, each bound to its own view class.
 */
import { prefab } from '#engine'
import {
  GetFurRewardCell, IntegralRewardHanel, IntegralRewardView,
} from '#game/play/heroRoom/GetFurniture/IntegralRewardView' // biome-ignore format: a list
import { Area, Cell, CloseHint, Frame, Grid, ItemSpot, Popup, Progress, Row, Text } from '#kit'

/**
 * Five stages of 152 and four gaps of 20 make exactly 840, so ten stages fill two rows. A wider
 * cell would break this.
 */
const WIDTH = 840
/**
 * The indexes 0 to 9, one for each entry bound in view.cells.
 */
const STAGES = Array.from({ length: 10 }, (_, index) => index)

/**
 * The tick is drawn over the item.
 */
const stage = prefab(GetFurRewardCell, view => (
  <Area width={152} height={196}>
    <ItemSpot node={view.ctn} top={0} centerX={0} />
    <Frame node={view.given} frame="tick" scale={1.4} top={40} centerX={0} />
    <Text ref={view.integral} look="number" size={30} bottom={4} centerX={0} />
  </Area>
))

const stages = prefab(IntegralRewardHanel, view => (
  <Grid width={WIDTH} gap={20}>
    {STAGES.map(index => (
      <Cell of={stage} ref={view.cells[index]} />
    ))}
  </Grid>
))

export default prefab(IntegralRewardView, view => (
  <Popup title="查看奖励">
    <Row gap={8}>
      <Text>当前可领奖定制次数：</Text>
      <Text ref={view.cishu} look="number" />
    </Row>
    <Progress ref={view.progress} width={WIDTH} />
    <Cell of={stages} ref={view.reward} />
    <Text look="note">家具定制到指定定制次数可获得对应奖励</Text>
    <CloseHint />
  </Popup>
))
