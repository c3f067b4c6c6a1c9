/*
 * Builds the bar along the bottom of the main screen: two sets of tabs, one for the town and one
 * for battle, stacked in the same place, and a large button beside them for changing between the
 * two. Two constant tables describe the tabs; Tabs turns a table into Entrance cells and gives
 * their refs to a Tab component, which ends up in tab0 or tab1 of the view. The same tables also
 * supply the red dots of the large button, so a tab added to a table is counted there too.
 */
import { BlockInput, type LayoutNode, local, Mask, type Node, prefab, type Sink, type Source, use } from '#engine'
import { Tab } from '#game/base/ui/comp/Tab'
import { TabCell1 } from '#game/base/ui/comp/TabCell'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { BottomBarView } from '#game/play/city/BottomBarView'
import { Area, Dot, FootGround, guideKey, Image, press, Text } from '#kit'
import { Art } from '../../city/parts'

/**
 * One tab of the bar. The funcId and closed values reach only the unselected picture, through Art;
 * the selected look is a plain Image that knows nothing of them.
 */
interface Entry {
  name: string
  art: string
  /**
   * An empty list means that no Dot is created for the tab at all.
   */
  dots: readonly number[]
  guide?: string
  /** The feature that must be open. */
  funcId?: number
  /** Nobody comes in yet. */
  closed?: boolean
}

const lobby: Entry[] = [
  { name: '美食街', art: 'img/city/atlas/tab_home', dots: [], guide: 'd_dating' },
  {
    name: '食灵',
    art: 'img/city/atlas/tab_hero',
    dots: [DotType.HeroEnter, DotType.YangchengTab],
    guide: 'zjm_shiling',
  },
  {
    name: '主角',
    art: 'img/city/atlas/tab_leader',
    dots: [DotType.MasterEnter, DotType.HallowEnter, DotType.HaloEnter],
    guide: 'd_zhujue',
  },
  {
    name: '庄园',
    art: 'img/city/atlas/tab_manor',
    dots: [DotType.ManorEnter],
    guide: 'zjm_zhuangyuan',
    funcId: FuncId.Manor,
  },
  {
    name: '协会',
    art: 'img/city/atlas/tab_guild',
    dots: [DotType.GuildEnter],
    guide: 'zjm_xiehui',
    funcId: FuncId.Guild,
  },
]

const battle: Entry[] = [
  { name: '剧情', art: 'img/city/atlas/tab_story', dots: [DotType.ZhuxianPassRwd, DotType.ZhuxianFast] },
  {
    name: '日常',
    art: 'img/city/atlas/tab_daily',
    dots: [DotType.DailyCopyEnter],
    guide: 'zx_richang',
    funcId: FuncId.DailyCopy,
  },
  { name: '奇遇', art: 'img/city/atlas/tab_odd', dots: [], closed: true },
  { name: '野外', art: 'img/city/atlas/tab_wild', dots: [DotType.WildEnter], guide: 'zx_yewai' },
  { name: '竞技', art: 'img/city/atlas/tab_arena', dots: [DotType.Sports_Enter], guide: 'zx_jingji' },
]

const WIDTH = 172
/**
 * Five tabs of 172 fill the 860 units of the strip exactly, so a sixth entry or a wider tab would
 * be cut off by the mask.
 */
const HEIGHT = 180

/** The selected tab stands taller, in a pool of light. */
function Entrance({ entry, cell, x }: { entry: Entry; cell: Sink<TabCell1>; x: number }): LayoutNode {
  // These refs link the two looks to TabCell1: the Areas below fill them and the component is
  // given the same pair. The selected look starts inactive, so a fresh tab shows its normal face.
  const [normalNode, selectNode] = [local<Node>(), local<Node>()]
  return (
    <Area
      x={x}
      width={WIDTH}
      height={HEIGHT}
      add={[guideKey(entry.guide), use(TabCell1, { normalNode, selectNode }, cell)]}
    >
      <Area node={normalNode} width={WIDTH} height={HEIGHT}>
        <Art url={entry.art} funcId={entry.funcId} closed={entry.closed} width={100} height={97} y={-8} opacity={235} />
        <Text look="onDark" size={26} y={-70}>
          {entry.name}
        </Text>
      </Area>
      <Area node={selectNode} active={false} width={WIDTH} height={HEIGHT}>
        <Image url="img/city/atlas/pool" width={WIDTH} height={150} y={-15} />
        <Image url={entry.art} width={126} height={122} y={10} />
        <Text look="count" size={30} y={-68}>
          {entry.name}
        </Text>
      </Area>
      {entry.dots.length > 0 && <Dot dots={entry.dots} right={18} top={36} />}
    </Area>
  )
}

function Tabs({ entries, tab }: { entries: Entry[]; tab: Sink<Tab> }): LayoutNode {
  // One ref per entry, in table order. Each Entrance puts its TabCell1 into its own ref and Tab
  // gets the whole array, so a tab's index equals its place in the table. The x formula centres on
  // index 2: five entries land at -344, -172, 0, 172 and 344.
  const cells = entries.map(() => local<TabCell1>())
  return (
    <Area width={860} height={HEIGHT} add={[use(Tab, { cells: cells as Source<TabCell1>[] }, tab)]}>
      {entries.map((entry, i) => (
        <Entrance entry={entry} cell={cells[i]!} x={(i - 2) * WIDTH} />
      ))}
    </Area>
  )
}

const dotsOf = (entries: Entry[]) => entries.flatMap(({ dots }) => dots)

/**
 * The block area comes after both tab sets and covers them, so while it is active it swallows
 * touches meant for the tabs. The large button carries the dots of the set it leads to: the town
 * face those of lobby, the departure face those of battle. Only the departure face is active at
 * first.
 */
export default prefab(BottomBarView, view => (
  <Area width={1080} height={150} left={0} right={0} bottom={0}>
    <FootGround />
    <Area left={4} bottom={0} width={860} height={HEIGHT} add={[use(Mask)]}>
      <Tabs entries={lobby} tab={view.tab0} />
      <Tabs entries={battle} tab={view.tab1} />
      <Area node={view.block} width={860} height={HEIGHT} add={[use(BlockInput)]} />
    </Area>
    <Area
      node={view.change}
      right={2}
      bottom={6}
      width={208}
      height={208}
      add={[press(undefined, 1.06, 'none'), guideKey('d_zhandou')]}
    >
      <Image node={view.changeBg} url="img/city/atlas/gong" width={208} height={208} />
      <Area node={view.change0} active={false} width={208} height={208}>
        <Image url="img/city/atlas/back" width={104} height={104} y={14} />
        <Text look="title" size={36} y={-52}>
          回城
        </Text>
        <Dot dots={dotsOf(lobby)} right={18} top={10} />
      </Area>
      <Area node={view.change1} width={208} height={208}>
        <Image url="img/city/atlas/go" width={104} height={104} y={14} />
        <Text look="title" size={36} y={-52}>
          出发
        </Text>
        <Dot dots={dotsOf(battle)} right={18} top={10} />
      </Area>
    </Area>
  </Area>
))
