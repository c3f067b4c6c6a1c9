/*
 * Lays out the pages for choosing a head picture, a frame, an avatar or a title to wear. A page
 * shows the selected entry at the top, its picture in Showcase and its facts with the wear button
 * in Details, and the entries to pick from in a list below. Layout code only hands out the fields
 * of a view, as ref, node or label; filling them and switching parts on or off is left to the view
 * classes. Three pages share Grid and iconCell, while the title page has wide rows and so brings
 * its own list.
 */
import { type Fields, type LayoutNode, prefab, Sprite, use } from '#engine'
import { TitleImg } from '#game/base/ui/comp/TitleImg'
import { DecorateCell, DecorateTitleCell } from '#game/play/space/decorate/cells'
import type { DecoratePage } from '#game/play/space/decorate/DecoratePage'
import {
  DecorateAvatarView,
  DecorateFrameView,
  DecorateHeadView,
  DecorateTitleView,
} from '#game/play/space/decorate/pages'
import {
  Area,
  Button,
  type Children,
  Column,
  Effect,
  Empty,
  Image,
  List,
  ListBox,
  palette,
  RedDot,
  Row,
  skin,
  Tabs,
  Tag,
  Text,
} from '#kit'

export const PAGE = { width: 912, height: 1264 }
/**
 * Height kept for the upper part, and the top of what follows it. Showcase and Details start at 12
 * and are TOP - 32 = 340 high, so they end at 352 and leave 20 free above the list. Changing it
 * moves both parts and the list together.
 */
const TOP = 372
/**
 * The list is 912 - 16 = 896 wide, and four cells with three gaps of 10 take 862 of it. A fifth
 * would need 1080, so widening a cell by more than 8 costs a column.
 */
const CELL = { width: 208, height: 240 }
const TITLE = { width: 872, height: 168 }

/** Its ground changes when it is selected. */
const ground = (size: { width: number; height: number }): LayoutNode[] => [
  <Area {...size} add={[skin('row')]} />,
  <Area name="select" active={false} {...size} add={[skin('img/city/atlas/chosen')]} />,
]

/**
 * The props are spread after the colour, so a caller may override it; the cells pass a node,
 * through which the cell class can show or hide the mark.
 */
const InUse = (props: Parameters<typeof Tag>[0]) => (
  <Tag color={palette.good} {...props}>
    使用中
  </Tag>
)

/**
 * The ground stays outside the "appear" area, so whatever moves or fades that area by its name
 * leaves the ground and the selection frame alone. The frame starts inactive.
 */
const iconCell = prefab(DecorateCell, view => (
  <Area {...CELL}>
    {ground(CELL)}
    <Area name="appear" {...CELL}>
      <Image ref={view.icon} width={144} height={144} top={20} centerX={0} />
      <Text ref={view.labName} look="note" width={192} fit align="center" bottom={18} centerX={0} />
      <InUse node={view.inUse} top={4} left={4} />
      <RedDot node={view.hongdian} right={2} top={0} />
    </Area>
  </Area>
))

/**
 * The picture's box ends at 24 + 300 = 324, and the texts begin at 348 and may reach 828 of the
 * 872. The title image sits inside grayGroup, apart from the texts, so an effect on that node
 * touches the picture alone.
 */
const titleCell = prefab(DecorateTitleCell, view => (
  <Area {...TITLE}>
    {ground(TITLE)}
    <Area name="appear" {...TITLE}>
      <Area node={view.grayGroup} width={300} height={84} left={24} centerY={4}>
        <Area add={[use(Sprite), use(TitleImg, {}, view.title)]} />
      </Area>
      <Column left={348} centerY={2} gap={4} cross="start">
        <Text ref={view.labDesc} look="note" width={480} fit />
        <Text ref={view.labAttr} look="good" size={26} />
      </Column>
      <Text ref={view.labTime} look="small" right={24} top={16} />
      <InUse node={view.inUse} top={4} left={4} />
      <RedDot node={view.hongdian} right={2} top={0} />
    </Area>
  </Area>
))

/** What is told of the selected one, beside its picture. */
const Details = ({
  view,
  caption,
  timed = true,
  children,
}: {
  view: Pick<Fields<DecoratePage>, 'labTip' | 'timeBox' | 'labTime' | 'btnWear' | 'labWear'>
  caption: string
  /**
   * False makes the row of remaining time start inactive; it is still built and bound to timeBox.
   */
  timed?: boolean
  /**
   * Shown above the caption row, as the first lines of the column.
   */
  children?: Children
}): LayoutNode => (
  <Area left={348} right={20} top={12} height={TOP - 32}>
    <Column left={8} top={16} gap={12} cross="start">
      {children}
      <Row gap={12}>
        <Text look="note">{caption}</Text>
        <Text ref={view.labTip} width={360} fit />
      </Row>
      <Row node={view.timeBox} active={timed} gap={12}>
        <Text look="note">剩余时间:</Text>
        <Text ref={view.labTime} />
      </Row>
    </Column>
    <Button node={view.btnWear} label={view.labWear} right={8} bottom={8}>
      更换
    </Button>
  </Area>
)

/**
 * The list is typed never so that one Grid can serve views whose lists hold different entries.
 * Callers cast with "as never", which also turns off the check that the view has a list at all, or
 * one whose cells are DecorateCell; whoever adds a page must see to that.
 */
const Grid = ({ view, top = TOP }: { view: { list: never }; top?: number }): LayoutNode => (
  <ListBox flow="free" left={0} right={0} top={top} bottom={0}>
    <List
      ref={view.list}
      cell={iconCell}
      select
      gap={10}
      left={16}
      right={0}
      top={12}
      bottom={12}
      pad={[4, 0, 12, 4]}
    />
  </ListBox>
)

const Showcase = ({ children }: { children: Children }): LayoutNode => (
  <Area left={8} top={12} width={324} height={TOP - 32} add={[skin('list')]}>
    {children}
  </Area>
)

export const headPage = prefab(DecorateHeadView, view => (
  <Area {...PAGE}>
    <Showcase>
      <Image ref={view.icon} width={240} height={240} />
    </Showcase>
    <Details view={view} caption="解锁条件">
      <Text ref={view.labName} look="heading" />
    </Details>
    <Grid view={view as never} />
  </Area>
))

export const framePage = prefab(DecorateFrameView, view => (
  <Area {...PAGE}>
    <Showcase>
      <Image ref={view.icon} width={240} height={240} />
    </Showcase>
    <Details view={view} caption="获取方式:">
      <Text ref={view.labName} look="heading" />
    </Details>
    <Grid view={view as never} />
  </Area>
))

/**
 * The tabs stand at TOP, so the grid is pushed down by 92 to start at 464 rather than 372. An
 * avatar shows no remaining time here, hence timed is false, and its attributes take the place of
 * a name.
 */
export const avatarPage = prefab(DecorateAvatarView, view => (
  <Area {...PAGE}>
    <Showcase>
      <Area y={-130} scale={0.84}>
        <Effect ref={view.model} scale={1.3} />
      </Area>
    </Showcase>
    <Details view={view} caption="解锁条件" timed={false}>
      <Row node={view.attrBox}>
        <Text ref={view.labAttr} look="good" />
      </Row>
    </Details>
    <Tabs ref={view.tab} labels={['默认', '皮肤']} top={TOP} left={8} />
    <Grid view={view as never} top={TOP + 92} />
    <Empty node={view.noneImg} y={-240}>
      什么都没有
    </Empty>
  </Area>
))

/**
 * Repeats the list of Grid with titleCell, because Grid is tied to iconCell; a change to spacing
 * there has to be made here too if the pages are to look alike.
 */
export const titlePage = prefab(DecorateTitleView, view => (
  <Area {...PAGE}>
    <Showcase>
      <Area add={[use(Sprite), use(TitleImg, {}, view.title)]} />
    </Showcase>
    <Details view={view} caption="获取方式:">
      <Row gap={12}>
        <Text look="note">属性:</Text>
        <Text ref={view.labAttr} look="good" />
      </Row>
    </Details>
    <ListBox flow="free" left={0} right={0} top={TOP} bottom={0}>
      <List
        ref={view.list}
        cell={titleCell}
        select
        gap={10}
        left={16}
        right={0}
        top={12}
        bottom={12}
        pad={[4, 0, 12, 4]}
      />
    </ListBox>
  </Area>
))
