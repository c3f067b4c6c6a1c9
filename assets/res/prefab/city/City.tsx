/*
 * Lays out the town screen, from back to front: the background model, the character who greets the
 * player, and a layer with all buttons and entrances. CityView receives the nodes through its
 * fields and can act on uiNode alone, leaving background and character as they are. The left
 * column holds everyday features, the right one shop offers, and the area at the bottom the chat,
 * the current task and the stalls. Dishes and stalls take their dot types and, where a feature
 * must be unlocked, its funcId as plain props, so this layout contains no unlocking logic itself.
 */
import { type Fields, Include, type Label, type LayoutNode, local, type Node, prefab, use } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { AstrologyShowDot } from '#game/play/astrology/AstrologyShowDot'
import { ChatNumDot } from '#game/play/chat/ChatNumDot'
import { CityView } from '#game/play/city/CityView'
import { CoverGirlInteract } from '#game/play/city/CoverGirlInteract'
import { MailDot } from '#game/play/mail/MailDot'
import { FirstPayIcon } from '#game/play/store/firstpay/FirstPayIcon'
import { Area, Cell, Column, guideKey, Image, press, skin, Text } from '#kit'
import { EntranceGroup } from '../../city/entrances'
import { Dish, feet, growIn, Stall, slideIn, still } from '../../city/parts'
import { flashGiftIcon } from '../../store/flashIcon'
import Billboard from './Billboard'
import MainTask from './MainTask'

/**
 * Everything that can light the dot on the store dish. The first-payment types are left out
 * because that dish stands by itself in the same column and has its own dots.
 */
const storeDots = [
  DotType.StoreVipEnter,
  DotType.StoreFundEnter,
  DotType.StoreSpreeEnter,
  DotType.StoreMonthEnter,
  DotType.StoreCoincatEnter,
  DotType.StoreHeroCheapEnter,
  DotType.DailyResourceEnter,
]

/**
 * Props for the stalls, spread into each Stall below. Position and scale come after the spread, so
 * a value written there would win over one added here. The bag and the summoning stall have no
 * funcId, and the market has no dots; the visible Chinese name is the child text of the Stall, not
 * part of this table.
 */
const entrances = {
  bag: { art: 'img/city/atlas/stall_bag', english: 'BAG', guide: 'zjm_beibao', dots: [DotType.BagEnter] },
  timeHouse: {
    funcId: FuncId.TimeHous,
    art: 'img/city/atlas/stall_time',
    english: 'TIME HOUSE',
    guide: 'zjm_shiguangwu',
    dots: [DotType.TimeHouse_Enter],
  },
  shop: { funcId: FuncId.shop, art: 'img/city/atlas/stall_market', english: 'MARKET', guide: 'zjm_jishi' },
  astrology: {
    funcId: FuncId.Astrology,
    art: 'img/city/atlas/stall_star',
    english: 'ASTROLOGY',
    guide: 'zjm_zhanxing',
    dots: [DotType.Astrology],
  },
  tree: {
    funcId: FuncId.Tree,
    art: 'img/city/atlas/stall_tree',
    english: 'WORLD TREE',
    guide: 'zjm_shijieshu',
    dots: [DotType.Tree_Enter],
  },
  zhaohuan: {
    art: 'img/city/atlas/stall_call',
    english: 'CALL',
    guide: 'zjm_zhaohuan',
    dots: [DotType.HeroCallEnter, DotType.HeroCallHeroUpEnter, DotType.HeroCallHeroUpExEnter],
  },
}

/** Who greets the player: as large as the street allows, and all ears. */
function Character({ view }: { view: Fields<CityView> }): LayoutNode {
  // Filled by the button area further down and handed to CoverGirlInteract, which thereby gets the
  // button without CityView having a field for it.
  const btnSwitch = local<Node>()
  // Goes on a separate 520 by 900 area, not on the model, so the touch zone keeps its size
  // whatever the model's shape or its scale of 1.14. With anchorY 0 the zone rises from the feet.
  // The switch button spans x 244 to 356 and so overlaps the zone, which ends at 260, by 16 units;
  // it has to stay after the zone to be in front there.
  const touch = use(CoverGirlInteract, { btnSwitch, model: view.model })
  return (
    <Area y={feet}>
      <Image url="img/city/atlas/shade" width={420} height={90} />
      <Area scale={1.14} add={still(view.model)} />
      <Area width={520} height={900} anchorY={0} add={[touch, guideKey('zjm_kanban')]} />
      <Area node={btnSwitch} x={300} y={70} width={112} height={128} add={[press(undefined, 1.12)]}>
        <Image url="img/city/atlas/dish_cover" width={103} height={100} top={0} centerX={0} />
        <Text look="count" size={25} bottom={0} centerX={0}>
          换人
        </Text>
      </Area>
    </Area>
  )
}

/**
 * Each ref joins a Dish to the component that writes its number: the Dish puts its count label
 * into the ref, and MailDot or ChatNumDot takes the same ref as its label. They are created once,
 * when the module loads, unlike the refs made inside Character.
 */
const [mailCount, chatCount] = [local<Label>(), local<Label>()]

/**
 * Offsets in the bottom group add up. The summoning stall sits at 148, 34 inside an area at 279,
 * 300, which puts it 427 right of the centre and 334 above the bottom edge; moving that area
 * shifts all five stalls in it together. The bag and the summoning stall have growIn on a wrapping
 * Area, which keeps the animation off the node that carries the stall's own scale of 0.78 or 1.1.
 * The red packet dish depends on the guild feature, not on one of its own.
 */
export default prefab(CityView, view => (
  <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0}>
    <Area add={still(view.modelBg)} />
    <Character view={view} />

    <Area node={view.uiNode} left={0} right={0} top={0} bottom={0}>
      <Cell of={Billboard} left={20} top={152} />
      <EntranceGroup mode={2} length={4} flow="row" right={20} top={136} />

      <Column left={12} top={364} gap={4} pad={[12, 8, 8, 8]} add={[slideIn(), skin('veil')]}>
        <Dish
          node={view.mail}
          art="img/city/atlas/dish_mail"
          funcId={FuncId.mail}
          dots={[DotType.MailEnter]}
          count={mailCount}
          add={[use(MailDot, { label: mailCount })]}
        >
          邮箱
        </Dish>
        <Dish
          node={view.friend}
          art="img/city/atlas/dish_friend"
          funcId={FuncId.Friends}
          dots={[DotType.FriendEnter]}
          guide="zjm_haoyou"
        >
          好友
        </Dish>
        <Dish
          node={view.task}
          art="img/city/atlas/dish_task"
          funcId={FuncId.TaskDaily}
          dots={[DotType.TaskEnter]}
          guide="zjm_renwu"
        >
          任务
        </Dish>
        <Dish node={view.rank} art="img/city/atlas/dish_rank" funcId={FuncId.Rank} dots={[DotType.RankEnter]}>
          排行
        </Dish>
        <Dish node={view.video} art="img/city/atlas/dish_video" dots={[DotType.VideoEnter]}>
          录像
        </Dish>
        <Dish
          node={view.hongbao}
          art="img/city/atlas/dish_packet"
          funcId={FuncId.Guild}
          dots={[DotType.GuildEnvelopeCityEnter]}
        >
          红包
        </Dish>
        <Dish node={view.btnMaxLevel} art="img/city/atlas/dish_maxLevel">
          突破
        </Dish>
      </Column>

      <Cell of={flashGiftIcon} right={148} top={288} />
      <Column right={20} top={288} gap={8} add={[slideIn()]}>
        <Dish node={view.store} art="img/city/atlas/dish_store" dots={storeDots} guide="zjm_jiaoyifang">
          交易坊
        </Dish>
        <Dish
          node={view.firstPay}
          art="img/city/atlas/dish_firstPay"
          dots={[DotType.StoreFirstPayTab1, DotType.StoreFirstPayTab2]}
          add={[use(FirstPayIcon)]}
        >
          首充
        </Dish>
        <EntranceGroup mode={1} length={2} flow="column" />
        <Dish node={view.gm} art="img/city/atlas/dish_gm">
          GM
        </Dish>
        <Dish node={view.battleTest} art="img/city/atlas/dish_test">
          试战
        </Dish>
      </Column>

      <Area centerX={0} bottom={0}>
        <Area x={-448} y={408} add={[growIn(0.1)]}>
          <Stall node={view.bag} {...entrances.bag} scale={0.78}>
            背包
          </Stall>
        </Area>
        <Dish
          node={view.chat}
          art="img/city/atlas/dish_chat"
          dots={[DotType.ChatEnter]}
          count={chatCount}
          add={[use(ChatNumDot, { label: chatCount })]}
          guide="zjm_liaotian"
          x={-316}
          y={390}
        >
          聊天
        </Dish>
        <Include prefab={MainTask} node={view.mainTaskNode} x={-268} y={244} />

        {/* The four swing in around the summoning stall. */}
        <Area x={279} y={300}>
          <Stall node={view.timeHouse} {...entrances.timeHouse} x={-182} y={-51} scale={0.78}>
            时光屋
          </Stall>
          <Stall node={view.shop} {...entrances.shop} x={-182} y={112} scale={0.78}>
            集市
          </Stall>
          <Stall
            node={view.astrology}
            {...entrances.astrology}
            x={-32}
            y={112}
            scale={0.78}
            add={[use(AstrologyShowDot)]}
          >
            占星屋
          </Stall>
          <Stall node={view.tree} {...entrances.tree} x={-32} y={-51} scale={0.78}>
            世界树
          </Stall>
          <Area x={148} y={34} add={[growIn(0.1)]}>
            <Stall node={view.zhaohuan} {...entrances.zhaohuan} scale={1.1}>
              召唤
            </Stall>
          </Area>
        </Area>
      </Area>
    </Area>
  </Area>
))
