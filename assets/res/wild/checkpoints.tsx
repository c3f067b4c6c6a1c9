/*
 * Draws the road of checkpoints of one map, with buttons down both sides and a panel of star
 * progress and chests along the bottom. The nodes made here are bound to the fields of two view
 * classes, one for the whole screen and one for each checkpoint. Checkpoints and chests are bound
 * by index, so the order of the arrays here must agree with the order in the view.
 */
import { prefab } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { FsmCheckpointCell } from '#game/play/wild/findSweetMap/FsmCheckpointCell'
import { FsmCheckpointView } from '#game/play/wild/findSweetMap/FsmCheckpointView'
import {
  Area,
  Cell,
  Column,
  Dot,
  Frame,
  IconButton,
  Image,
  ListRow,
  Panel,
  PrizeBox,
  Progress,
  press,
  RedDot,
  RoundButton,
  Row,
  Stars,
  skin,
  Tag,
  Text,
} from '#kit'

/**
 * Used for the cell itself and again where it is placed, so that both boxes agree.
 */
const SPOT = { width: 260, height: 300 }
/** Where the checkpoints stand on the road, the nearest first. */
const path: readonly (readonly [x: number, y: number])[] = [
  [-230, -490],
  [180, -260],
  [-200, 30],
  [150, 250],
  [0, 440],
]
/**
 * Also the number of entries bound in view.chests and view.chestDots.
 */
const CHESTS = 3
/**
 * Both the height of the bottom panel and the space that the map leaves free for it.
 */
const FOOT = 212

/**
 * The two tags stand at the same place, so they would cover each other if both were shown.
 */
const spot = prefab(FsmCheckpointCell, view => (
  <ListRow {...SPOT} add={[press()]}>
    <Image ref={view.picture} width={260} height={240} y={30} />
    <Frame node={view.far} frame="lock" width={72} height={72} y={-16} />
    <Row pad={[2, 20, 4, 20]} gap={8} y={-96} add={[skin('veil')]}>
      <Text ref={view.labName} look="count" size={30} />
    </Row>
    <Stars of={3} size={48} stars={view.stars} y={-134} />
    <Tag node={view.fresh} y={130}>
      NEW
    </Tag>
    <Tag node={view.perfect} color="#e08a1e" y={130}>
      完美通关
    </Tag>
  </ListRow>
))

/**
 * Each cell gets its index before the list is reversed, so view.cells[0] remains the nearest one.
 * The reversal only changes the drawing order: later siblings are painted above earlier ones, so
 * nearer checkpoints cover farther ones. The last two need it: at [150, 250] and [0, 440] they are
 * 150 and 190 apart, less than the 260 by 300 of a cell.
 */
export default prefab(FsmCheckpointView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Area width={1080} top={0} bottom={FOOT} centerX={0}>
      <Image url="img/wild/findSweetMap/map" width={1080} height={2400} />
      <Area node={view.container} width={1080} left={0} top={0} bottom={0}>
        {path.map(([x, y], index) => <Cell of={spot} ref={view.cells[index]!} {...SPOT} x={x} y={y} />).reverse()}
      </Area>
      <Area node={view.entrance} y={-200} scale={2.4} />
      <Column left={16} top={16} gap={12}>
        <RoundButton face="help" node={view.tip} />
        <IconButton icon="img/enter/icon/spell-book_blue" node={view.btnBook}>
          图鉴
        </IconButton>
        <IconButton icon="img/enter/icon/podium_gold" node={view.btnRank}>
          排行榜
        </IconButton>
        <IconButton icon="img/enter/icon/shop_gold" node={view.btnShop}>
          商店
        </IconButton>
      </Column>
      <Column right={20} bottom={24} gap={16}>
        <Area width={120} height={132}>
          <IconButton icon="img/enter/icon/stone-wheel_brown" node={view.btnMaking}>
            香料制坊
          </IconButton>
          <Dot dots={[DotType.WildFindSweetMapMaking]} right={0} top={-2} />
        </Area>
        <Area width={120} height={132}>
          <IconButton icon="img/enter/icon/broom_gold" node={view.btnSweep} label={view.labSweep} />
          <Dot dots={[DotType.WildFindSweetMapSweep]} right={0} top={-2} />
        </Area>
      </Column>
    </Area>
    <Panel flow="free" left={12} right={12} bottom={4} height={FOOT}>
      <Column left={44} centerY={4} gap={20} cross="start">
        <Text ref={view.labStar} look="heading" />
        <Progress ref={view.bar} width={470} />
      </Column>
      <Row right={40} centerY={4} gap={28}>
        {Array.from({ length: CHESTS }, (_, index) => (
          <Area width={104} height={100}>
            <PrizeBox ref={view.chests[index]!} add={[press()]} />
            <RedDot node={view.chestDots[index]!} right={-6} top={-8} />
          </Area>
        ))}
      </Row>
    </Panel>
  </Area>
))
