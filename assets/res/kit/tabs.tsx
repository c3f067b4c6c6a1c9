import {
  type Component,
  Include,
  type LayoutNode,
  local,
  Mask,
  type Node,
  type PrefabLayout,
  prefab,
  PageView as ScrolledPages,
  type Sink,
  type Source,
  type Template,
  use,
} from '#engine'
import type { Cell } from '#game/base/ui/comp/Cell'
import { GrowingPages as GrowingPagesPart } from '#game/base/ui/comp/GrowingPages'
import { NamedTab, NamedTabs as NamedTabsPart } from '#game/base/ui/comp/NamedTabs'
import { PageView } from '#game/base/ui/comp/PageView'
import { type PageViewCell, PageViewCtrl } from '#game/base/ui/comp/PageViewCtrl'
import { Tab } from '#game/base/ui/comp/Tab'
import { type TabCell, TabCell1 } from '#game/base/ui/comp/TabCell'
import { TabPanel, type TabPanelView } from '#game/base/ui/comp/TabPanel'
import { LoadType, TabPanelAsync } from '#game/base/ui/comp/TabPanelAsync'
import { RoundButton } from './button'
import { guideKey } from './hint'
import { Area, type Flow, type FlowType, flowing, type Place } from './place'
import { TabFace, type TabFaceProps } from './tab'

export interface TabsProps extends Omit<Flow, 'children'> {
  /** Views write `selectIndex`, and listen to "uiSelectChange" on its node. */
  ref?: Sink<Tab>
  labels: readonly string[]
  kind?: TabFaceProps['kind']
  flow?: Exclude<FlowType, 'grid'>
  /** Of the whole bar, shared by the tabs; without it each has its usual width. */
  width?: number
  /** Of each tab, in place of the usual one. */
  tabWidth?: number
  /** The captions on both looks of tabs that code names, by tab. */
  names?: { readonly [index: number]: TabFaceProps['names'] }
  /** The pictures of tall tabs, by tab. */
  icons?: readonly TabFaceProps['icon'][]
  /** Keys of the tabs that tutorials point at, by tab. */
  guides?: readonly (string | undefined)[]
  /** Names the tabs' red dots, hidden until the view shows them. */
  dots?: { readonly [index: number]: Sink<Node> }
  /** Red dots that light up on the tabs by themselves, by tab. */
  dotTypes?: readonly (readonly number[] | undefined)[]
  /** What else lies on the tabs, by tab. */
  marks?: readonly (LayoutNode | undefined)[]
}

/** A tab bar: `<Tabs ref={view.tab} labels={['日常', '周常']} />` */
export function Tabs({
  ref,
  labels,
  kind,
  flow = 'row',
  width,
  tabWidth,
  names,
  icons,
  guides,
  gap = 12,
  dots,
  dotTypes,
  marks,
  add = [],
  ...place
}: TabsProps): LayoutNode {
  const cells = labels.map(() => local<TabCell1>())
  const share = flow === 'column' ? width : width ? (width - gap * (labels.length - 1)) / labels.length : tabWidth
  const bar = flowing(flow, { ...place, gap, add: [use(Tab, { cells: cells as Source<TabCell>[] }, ref), ...add] })
  return (
    <Area {...bar}>
      {labels.map((label, i) => {
        const [normalNode, selectNode] = [local<Node>(), local<Node>()]
        return (
          <TabFace
            kind={kind}
            width={share}
            normalNode={normalNode}
            selectNode={selectNode}
            names={names?.[i]}
            icon={icons?.[i]}
            dot={dots?.[i]}
            dotTypes={dotTypes?.[i]}
            mark={marks?.[i]}
            add={[use(TabCell1, { normalNode, selectNode }, cells[i]), guideKey(guides?.[i])]}
          >
            {label}
          </TabFace>
        )
      })}
    </Area>
  )
}

export interface NamedTabsProps extends Omit<Flow, 'children'> {
  /** Views write `names` and `selectIndex`, and listen to "uiSelectChange" on its node. */
  ref?: Sink<NamedTabsPart>
  kind?: TabFaceProps['kind']
  tabWidth?: number
}

/** A tab bar whose names come from data: `view.tab.names = ['杂货铺', '五金摊']` */
export function NamedTabs({ ref, kind, tabWidth, gap = 12, add = [], ...flow }: NamedTabsProps): LayoutNode {
  const tabTemplate = prefab(NamedTab, view => (
    <TabFace
      kind={kind}
      width={tabWidth}
      normalNode={view.normalNode}
      selectNode={view.selectNode}
      names={[view.labels[0]!, view.labels[1]!]}
      dot={view.dot}
    />
  ))
  return <Area {...flowing('row', { gap, ...flow, add: [use(NamedTabsPart, { tabTemplate }, ref), ...add] })} />
}

export interface TabPagesProps extends Place {
  ref?: Sink<TabPanel>
  tab: Source<Tab>
  /** An `Include` for each tab, in their order. */
  children: LayoutNode | readonly LayoutNode[]
}

/** The pages of a tab bar: `<TabPages tab={view.tab}><Include prefab={Daily} /><Include prefab={Weekly} /></TabPages>` */
export function TabPages({ ref, tab, children, add = [], ...place }: TabPagesProps): LayoutNode {
  const panels: Source<TabPanelView>[] = []
  const pages = pagesOf(children, panels)
  return (
    <Area {...place} add={[use(TabPanel, { tab, panels }, ref), ...add]}>
      {pages}
    </Area>
  )
}

/** Hidden pages; their views are added to `panels`. */
const pagesOf = (pages: TabPagesProps['children'], panels: Source<TabPanelView>[]): LayoutNode[] =>
  [pages].flat().map(page => {
    const view = page.ref ?? local<TabPanelView>()
    panels.push(view as Source<TabPanelView>)
    return { ...page, ref: view as LayoutNode['ref'], props: [...page.props, ['active', false]] }
  })

export interface GrowingPagesProps extends Omit<TabPagesProps, 'ref' | 'children'> {
  /** Views call `addPage` for each tab that needs one more. */
  ref?: Sink<GrowingPagesPart>
  page: Template
  /** Those of the first tabs, if they differ. */
  children?: LayoutNode | readonly LayoutNode[]
}

/** Pages for `NamedTabs`, all of one kind. */
export function GrowingPages({ ref, tab, page, children, add = [], ...place }: GrowingPagesProps): LayoutNode {
  const panels: Source<TabPanelView>[] = []
  const pages = pagesOf(children ?? [], panels)
  return (
    <Area {...place} add={[use(GrowingPagesPart, { tab, panels, pageTemplate: page }, ref), ...add]}>
      {pages}
    </Area>
  )
}

const loadTypes = { start: LoadType.ONSTART, selected: LoadType.ONSELECTED, asked: LoadType.ONCONTROL } as const

export interface TabPagesAsyncProps extends Omit<Place, 'children'> {
  ref?: Sink<TabPanelAsync>
  tab: Source<Tab>
  /** Layout paths below "prefab/"; an empty one for a tab without a page. */
  urls: string[]
  /** When a page is made: with the window, with the first look at it, or when the view asks for it. */
  load?: keyof typeof loadTypes
}

/** As `TabPages`, for large pages that load by themselves. */
export const TabPagesAsync = ({
  ref,
  tab,
  urls,
  load = 'selected',
  add = [],
  ...place
}: TabPagesAsyncProps): LayoutNode => (
  <Area {...place} add={[use(TabPanelAsync, { tab, panelUrls: urls, loadType: loadTypes[load] }, ref), ...add]} />
)

/** What the pages of that class show. */
type ItemOf<Page> = Page extends { data: infer Item } ? Item : never

interface Paged<Page extends Component> extends Omit<Place, 'children'> {
  /** How one page looks; as large as the view. */
  page: PrefabLayout<Page>
  width: number
  height: number
}

export interface PagesProps<Page extends PageViewCell> extends Paged<Page> {
  /** Views write `datas` and `selectIndex`. */
  ref?: Sink<PageViewCtrl<ItemOf<Page>>>
}

/** Pages to leaf through, with arrows while there is a neighbour: `<Pages ref={view.pages} page={MissionPage} … />` */
export function Pages<Page extends PageViewCell>({
  ref,
  page,
  width,
  height,
  add = [],
  ...place
}: PagesProps<Page>): LayoutNode {
  const [content, templete, btnLeft, btnRight] = [local<Node>(), local<Node>(), local<Node>(), local<Node>()]
  const pages = use(PageViewCtrl<ItemOf<Page>>, { templete, btnLeft, btnRight }, ref)
  return (
    <Area {...place} width={width} height={height} add={[use(ScrolledPages, { content }), pages, ...add]}>
      <Area width={width} height={height} add={[use(Mask)]}>
        <Area node={content} width={width} height={height} />
      </Area>
      <Include prefab={page} node={templete} />
      <Area width={92} height={96} left={4} centerY={0} scaleX={-1}>
        <RoundButton face="arrow" node={btnLeft} />
      </Area>
      <Area width={92} height={96} right={4} centerY={0}>
        <RoundButton face="arrow" node={btnRight} />
      </Area>
    </Area>
  )
}

export interface CarouselProps<Page extends Cell> extends Paged<Page> {
  /** Views write `datas`, and listen to "pageChange" on its node. */
  ref?: Sink<PageView<ItemOf<Page>>>
}

/** A ring of banners that turns by itself and by hand. */
export function Carousel<Page extends Cell>({
  ref,
  page,
  width,
  height,
  add = [],
  ...place
}: CarouselProps<Page>): LayoutNode {
  const [content, first] = [local<Node>(), local<Node>()]
  return (
    <Area
      {...place}
      width={width}
      height={height}
      add={[use(Mask), use(PageView<ItemOf<Page>>, { content, page: first }, ref), ...add]}
    >
      <Area node={content} width={width} height={height}>
        <Include prefab={page} node={first} />
      </Area>
    </Area>
  )
}
