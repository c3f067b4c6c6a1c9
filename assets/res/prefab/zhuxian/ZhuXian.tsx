/*
 * Lays out the main story screen: a kitchen camp with the leader, five companions and two thieves,
 * chapter and stage titles, shortcuts, the idle supply panel and the battle buttons. ZhuXianView
 * gets the refs and nodes for the parts that change, while the thieves are fixed scenery. Figures
 * are placed by x and y, and their size follows from y, which gives the camp its depth.
 */
import { type LayoutNode, prefab, type Sink } from '#engine'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { DotType } from '#game/base/util/def/DotType'
import { ZhuXianHangCell } from '#game/play/zhuXian/ZhuXianHangCell'
import { ZhuXianView } from '#game/play/zhuXian/ZhuXianView'
import {
  Area,
  Backdrop,
  Button,
  Column,
  Dot,
  Effect,
  FullList,
  guideKey,
  Image,
  ItemSpot,
  Panel,
  Progress,
  press,
  Rich,
  Row,
  skin,
  Text,
  Title,
} from '#kit'
import { Dish, slideIn } from '../../city/parts'

/**
 * Two of these fit on a line of the rates grid: 160 + 8 + 160 = 328 within its 330. A cell more
 * than 1 wider would no longer leave room for two.
 */
const rateCell = prefab(ZhuXianHangCell, view => (
  <Area width={160} height={44}>
    <Image ref={view.icon} width={44} height={44} left={0} centerY={0} />
    <Text ref={view.labNum} size={26} width={100} fit left={52} centerY={0} />
  </Area>
))

/**
 * Scale by height on the screen: 0.88 at y = -150, and 0.0007 less for each unit further up. The
 * companion at y = 130 gets 0.88 - 280 * 0.0007 = 0.684, and the one at -190 gets 0.908. There is
 * no lower limit, so a y near 1107 would shrink a figure to nothing.
 */
const sizeAt = (y: number) => 0.88 - (y + 150) * 0.0007

/** A figure that stands with its feet on the place; small ones are further away. */
const Camper = ({ figure, x, y }: { figure: Sink<SpineEffect>; x: number; y: number }): LayoutNode => (
  <Area x={x} y={y} scale={sizeAt(y)}>
    <Effect ref={figure} />
  </Area>
)

/**
 * Loads its animation from a path built with id and takes no ref, so the view gets no handle on
 * it.
 */
const Thief = ({ id, x, y }: { id: number; x: number; y: number }): LayoutNode => (
  <Effect url={`ui/zhuxian/${id}`} x={x} y={y} scale={sizeAt(y)} />
)

/**
 * The figures are listed roughly from back to front, because later children are drawn over earlier
 * ones; a near figure placed early would end up behind those further away. view.companions must
 * hold five entries. In the supply panel, trivet, dish and steam are stacked in the same way. The
 * claim button hangs 8 below the panel, down to 392 from the bottom, and the battle button reaches
 * up to 236 + 148 = 384, so 8 are left between them.
 */
export default prefab(ZhuXianView, view => (
  <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0}>
    <Backdrop ref={view.imgBg} url="img/battle/bg/kitchen" />

    <Area y={-80}>
      <Camper figure={view.companions[1]!} x={-410} y={110} />
      <Camper figure={view.companions[2]!} x={-210} y={130} />
      <Thief id={90400} x={320} y={100} />
      <Camper figure={view.companions[0]!} x={30} y={40} />
      <Camper figure={view.companions[3]!} x={-360} y={-70} />
      <Camper figure={view.leader} x={-150} y={-130} />
      <Thief id={90100} x={360} y={-110} />
      <Camper figure={view.companions[4]!} x={70} y={-190} />
    </Area>

    <Title title={view.labChapter} width={620} top={148} centerX={0} />
    <Row top={264} centerX={0} pad={[8, 48, 12, 48]} add={[skin('veil')]}>
      <Text ref={view.labStage} look="onDark" size={34} />
    </Row>

    <Row left={20} top={372} gap={16} add={[slideIn()]}>
      <Dish node={view.btnWolrd} art="img/enter/icon/treasure-map_brown">
        世界
      </Dish>
      <Dish node={view.btnRank} art="img/city/atlas/dish_rank">
        排行
      </Dish>
      <Dish node={view.btnHeroStrategy} art="img/enter/icon/open-book_cyan">
        食灵攻略
      </Dish>
      <Dish node={view.btnAdventureFund} art="img/enter/icon/coins_gold">
        冒险基金
      </Dish>
    </Row>
    <Row node={view.btnPassReward} right={20} top={372} gap={16} add={[slideIn(), press(undefined, 1.06)]}>
      <Column gap={4} cross="end">
        <Text look="count">通关奖励</Text>
        <Rich ref={view.labRwd} look="onDark" size={24} />
      </Column>
      <ItemSpot node={view.rwdCtn} size={124} />
      <Dot dots={[DotType.ZhuxianPassRwd]} right={-8} top={-8} />
    </Row>

    <Panel flow="free" width={1016} height={204} bottom={400} centerX={0}>
      <Column left={36} top={28} gap={12} cross="start">
        <Text look="note">补给效率</Text>
        <FullList ref={view.rates} cell={rateCell} flow="grid" width={330} gap={8} />
        <Text node={view.noRates} look="faint" size={26}>
          首战告捷后，补给上路
        </Text>
      </Column>
      <Column right={36} top={48} gap={20} cross="end">
        <Row gap={12}>
          <Text look="note">挂机计时</Text>
          <Text ref={view.labTime} look="number" size={32} />
        </Row>
        <Progress ref={view.barTime} width={320} height={28} />
      </Column>
      <Area centerX={0} bottom={56}>
        <Image url="img/zhuxian/atlas/trivet" width={300} height={110} />
        <Effect ref={view.dish} y={4} />
        <Effect ref={view.steam} y={4} />
      </Area>
      <Button node={view.btnGetRwd} size="small" centerX={0} bottom={-8}>
        领取
      </Button>
    </Panel>

    <Row bottom={236} centerX={0} gap={24}>
      <Button node={view.btnPosition} kind="quiet">
        阵容调整
      </Button>
      <Area
        width={400}
        height={148}
        add={[skin('button'), press(undefined, 1.06), guideKey('zx_tiaozhan')]}
        node={view.btnBattle}
      >
        <Row gap={8} y={8}>
          <Image url="img/city/atlas/go" width={84} height={84} />
          <Text look="title" size={52}>
            开始挑战
          </Text>
        </Row>
      </Area>
      <Button node={view.btnQuick} kind="quiet">
        快速补给
      </Button>
    </Row>
  </Area>
))
