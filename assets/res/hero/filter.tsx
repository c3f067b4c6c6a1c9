/*
 * Builds the filters for lists of heroes, from single values up to whole bars. `Choice` draws one
 * value and ties it to a `HeroFilterCell`; `Choices` joins several in a row under one tab
 * component, which gets their cells. `filterOf` stacks three such rows for camp, damage and job
 * into a prefab for a given filter class. The two bar components at the end only pick the prefab
 * and place it.
 */
import { type Component, Layout, type LayoutNode, local, type Node, prefab, type Sink, type Source, use } from '#engine'
import { Tab } from '#game/base/ui/comp/Tab'
import type { TabCell } from '#game/base/ui/comp/TabCell'
import { JobType } from '#game/base/util/def/Type'
import { HeroCampFilter } from '#game/play/hero/filter/HeroCampFilter'
import { HeroFilter, HeroFilterDown } from '#game/play/hero/filter/HeroFilter'
import { HeroFilterCell } from '#game/play/hero/filter/HeroFilterCell'
import { Area, Button, Cell, type CellProps, Dot, Frame, Image, palette, press, Row, skin, Text } from '#kit'

/**
 * The three rows take 312. The handle's node starts at 3 * 104 - 4 = 308 and is 36 high, so it
 * ends at 344, just inside the background, which reaches from -6 to 346.
 */
const ROW = 104
/** Unfolded, with the handle at its end. */
const HEIGHT = 3 * ROW + 40
/**
 * Must hold the widest row, that of the camps: 804 for seven choices, a gap of 16, the button's
 * 156 and a padding of 2 * 16 make 1008.
 */
const WIDTH = 1016
const camps = [0, 1, 2, 3, 4, 5, 6]

/**
 * Picture and word are each optional, and what is missing isn't built.
 */
interface ChoiceProps {
  ref: Sink<HeroFilterCell>
  width: number
  icon?: string
  /** A red dot that lights up on it by itself. */
  dot?: number
  children?: string
}

/** One value: a picture, a word or both. */
function Choice({ ref, width, icon, dot, children }: ChoiceProps): LayoutNode {
  // The cell component gets these two backgrounds through its properties, and the nodes below fill
  // them. The picture and the word come after both, so they stay readable in either state.
  const [normalNode, selectNode] = [local<Node>(), local<Node>()]
  // Both lights fill the same select node and differ in name and colour; if both are active, the
  // later one covers the earlier.
  const light = (name: string, color: string) => (
    <Area name={name} left={0} right={0} top={0} bottom={0} color={color} add={[skin('whiteRound')]} />
  )
  return (
    <Area
      width={width}
      height={80}
      add={[use(HeroFilterCell, { normalNode, selectNode }, ref), press(undefined, 1.06)]}
    >
      <Area node={normalNode} left={0} right={0} top={0} bottom={0} color="#f4d7a9" add={[skin('whiteRound')]} />
      <Area node={selectNode} left={0} right={0} top={0} bottom={0}>
        {light('select1', palette.main)}
        {light('select2', '#ffc766')}
      </Area>
      <Row gap={6}>
        {icon && <Image url={icon} width={52} height={52} />}
        {children && <Text size={28}>{children}</Text>}
      </Row>
      {dot && <Dot dots={[dot]} right={-2} top={-4} />}
    </Area>
  )
}

/**
 * `T` ties the type of `ref` to the class in `tab`, so a caller with a special tab gets that type
 * back.
 */
interface ChoicesProps<T extends Tab> {
  ref: Sink<T>
  /**
   * `ref` and `width` are left out because the row sets them itself, with one width for all its
   * choices.
   */
  choices: Omit<ChoiceProps, 'ref' | 'width'>[]
  width: number
  /** Other tabs than the usual ones. */
  tab?: new () => T
}

/** A row of values of which one is chosen. */
export function Choices<T extends Tab = Tab>({ ref, choices, width, tab }: ChoicesProps<T>): LayoutNode {
  // One local for each choice in the same order, so the tab's cells match what is shown from left
  // to right. This is also why `cells[index]` below can't be missing.
  const cells = choices.map(() => local<HeroFilterCell>())
  const values = { cells: cells as Source<TabCell>[] }
  return (
    <Row gap={8} height={ROW} add={[use((tab ?? Tab) as new () => Tab, values, ref as Sink<Tab>)]}>
      {choices.map((choice, index) => (
        <Choice {...choice} ref={cells[index]!} width={width} />
      ))}
    </Row>
  )
}

export const campChoices = camps.map(camp => ({ icon: `img/base/atlas/hero/filter${camp}` }))
/**
 * The word for no restriction stands at index 0, so each job's index equals its number: job 3 is
 * at index 3.
 */
export const jobChoices = [
  { children: '全部' },
  ...[1, 2, 3, 4, 5, 6].map(job => ({ icon: `img/base/atlas/hero/job${job}`, children: JobType.getName(job) })),
]

const damageChoices = [{ children: '全部' }, { children: '物理' }, { children: '魔法' }]

/**
 * Both filter classes get the same layout, so the way they unfold is up to the class. `campDots`
 * starts with camp 1: for `[7, 8]`, camp 1 gets 7 and camp 2 gets 8, while camp 0 looks at index
 * -1 and gets none.
 */
const filterOf = (type: new () => HeroFilter, campDots?: readonly number[]) =>
  prefab(type, view => (
    <Area name="英雄过滤器" width={WIDTH} height={ROW}>
      <Area node={view.filterContainer}>
        <Area node={view.fold}>
          <Area node={view.bg} width={WIDTH} height={HEIGHT} anchorY={0} y={-6} add={[skin('panel')]} />
          <Frame
            frame="arrow"
            node={view.down}
            width={76}
            height={80}
            angle={-90}
            x={440}
            y={ROW / 2}
            add={[press()]}
          />
        </Area>
        <Area node={view.filterBar} width={240} height={36} anchorY={0} y={3 * ROW - 4}>
          <Area width={120} height={10} color={palette.inkFaint} add={[skin('whiteRound')]} />
        </Area>
      </Area>
      <Area width={WIDTH} add={[use(Layout, { type: 'column', resize: 'container' }, view.tabContainer)]}>
        <Row width={WIDTH} height={ROW} pad={[0, 16]} gap={16}>
          <Choices
            ref={view.tabCamp}
            choices={campChoices.map((choice, camp) => ({ ...choice, dot: campDots?.[camp - 1] }))}
            width={108}
          />
          <Button kind="quiet" size="small" width={156} node={view.up}>
            筛选
          </Button>
        </Row>
        <Row width={WIDTH} height={ROW} pad={[0, 16]}>
          <Choices ref={view.tabDamage} choices={damageChoices} width={132} />
        </Row>
        <Row width={WIDTH} height={ROW} pad={[0, 16]}>
          <Choices ref={view.tabJob} choices={jobChoices} width={132} />
        </Row>
      </Area>
    </Area>
  ))
/**
 * Made once and shared by the bars without dots.
 */
const [upwards, downwards] = [filterOf(HeroFilter), filterOf(HeroFilterDown)]

/**
 * 804 is exactly seven choices of 108 and six gaps of 8.
 */
const heroCampFilter = prefab(HeroCampFilter, view => (
  <Area width={804} height={ROW}>
    <Choices ref={view.tabCamp} choices={campChoices} width={108} />
  </Area>
))

type FilterProps<V extends Component> = Omit<CellProps<V>, 'of'>

/** Job, kind of damage and camp; `down` unfolds below the row of camps, for filters at the upper edge. */
export const HeroFilterBar = ({
  down,
  campDots,
  ...place
}: FilterProps<HeroFilter> & {
  /**
   * Has no effect when `campDots` is given, since such a filter always unfolds downwards. An empty
   * array counts as given too. Dots are built into the prefab, so each such bar makes its own.
   */
  down?: boolean
  /** Red dots on the camps of a filter that unfolds downwards. */
  campDots?: readonly number[]
}): LayoutNode => <Cell of={campDots ? filterOf(HeroFilterDown, campDots) : down ? downwards : upwards} {...place} />

export const HeroCampFilterBar = (place: FilterProps<HeroCampFilter>): LayoutNode => (
  <Cell of={heroCampFilter} {...place} />
)
