/*
 * Shows a popup with a carousel above two tabs: dishes to leaf through, and texts that move or can
 * be touched. The same dishes feed the banners and the recipe pages, each through a cell class of
 * its own. The tab bar and the pages share `view.tab`, which ties them together. The popup fills
 * the banners and chooses the first tab in `onInit`, while each panel looks after its own
 * contents.
 */
import { Include, type Label, type Node, prefab, type RichText, use } from '#engine'
import { Cell } from '#game/base/ui/comp/Cell'
import { ColorGradient } from '#game/base/ui/comp/ColorGradient'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import type { LablePop } from '#game/base/ui/comp/LablePop'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { PageView } from '#game/base/ui/comp/PageView'
import { PageViewCell, type PageViewCtrl } from '#game/base/ui/comp/PageViewCtrl'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import type { RichTextClick, RichTextClicked } from '#game/base/ui/comp/RichTextClick'
import type { Tab } from '#game/base/ui/comp/Tab'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { UIView } from '#game/base/ui/UIView'
import {
  Area,
  Carousel,
  Column,
  CountDown,
  Image,
  LinkText,
  ListBox,
  Pages,
  Popup,
  Progress,
  Row,
  skin,
  TabPages,
  Tabs,
  Text,
  TypedText,
} from '#kit'
import { icons } from './icons'

interface Dish {
  name: string
  icon: string
  story: string
}

const DISHES: Dish[] = [
  { name: '砂锅煲', icon: icons.pot, story: '小火慢炖一整夜，掀开盖子满屋飘香。' },
  { name: '海盐脆饼', icon: icons.salt, story: '一小撮海盐，让甜味变得更甜。' },
  { name: '大厨便当', icon: icons.cooker, story: '出门冒险前，大厨总会多塞一个鸡蛋。' },
]

class BannerCell extends Cell<Dish> {
  img!: NativeImg
  labName!: Label

  override updateData(): void {
    this.img.url = this.data.icon
    this.labName.string = `今日推荐：${this.data.name}`
  }
}

const Banner = prefab(BannerCell, view => (
  <Area width={840} height={220} add={[skin('rowOn')]}>
    <Row gap={32}>
      <Image ref={view.img} width={140} height={140} />
      <Text ref={view.labName} look="heading" />
    </Row>
  </Area>
))

/**
 * Fills itself in `onUpdate`, where `BannerCell` uses `updateData`: the two have different base
 * classes, so a cell moved from one kind of pager to the other needs its method renamed.
 */
class RecipeCell extends PageViewCell<Dish> {
  img!: NativeImg
  labName!: Label
  labStory!: Label

  override onUpdate(): void {
    this.img.url = this.data.icon
    this.labName.string = this.data.name
    this.labStory.string = this.data.story
  }
}

const Recipe = prefab(RecipeCell, view => (
  <Area width={808} height={520}>
    <Column gap={20}>
      <Image ref={view.img} width={220} height={220} />
      <Text ref={view.labName} look="heading" />
      <Text ref={view.labStory} width={560} align="center" />
    </Column>
  </Area>
))

/** Pages that are leafed through. */
class RecipePanel extends TabPanelView {
  pages!: PageViewCtrl<Dish>

  override onInit(): void {
    this.pages.datas = DISHES
  }
}

const RecipePage = prefab(RecipePanel, view => (
  <Area width={808} height={520}>
    <Pages ref={view.pages} page={Recipe} width={808} height={520} />
  </Area>
))

/** Texts that move, count and can be touched. */
class NewsPanel extends TabPanelView {
  cd!: LabelCountDown
  bar!: ProgressBar
  pop!: LablePop
  text!: RichText
  links!: RichTextClick<string>
  labChosen!: Label

  /**
   * Holds what is set up once: the text, the data behind its links and the listener. What has to
   * start afresh stands in `onOpen`; a listener added there would be added again with each further
   * call.
   */
  override onInit(): void {
    // Each `param` is the position of the link's entry in `links.datas`: "0" belongs to the first
    // string below, "1" to the second. Keep both in step when links are added or moved.
    this.text.string =
      '<on click="handler" param="0"><color=#2f86c9><u>小满</u></color></on>做出了<color=#ff9a2b>传说级</color>的' +
      '<on click="handler" param="1"><color=#2f86c9><u>砂锅煲</u></color></on>，快去道贺吧！'
    this.links.datas = ['小满的厨房', '砂锅煲的做法']
    // `index` counts from 0, so touching the first link writes "1. 小满的厨房".
    this.links.node.on('richTextClick', ({ index, data }: RichTextClicked<string>) => {
      this.labChosen.string = `${index + 1}. ${data}`
    })
  }

  override onOpen(): void {
    // Taken as milliseconds, 3,725,000 is 1 hour, 2 minutes and 5 seconds.
    this.cd.updateLeftTime('距离庆典结束还有[hh]:[mm]:[ss]', 3_725_000)
    this.bar.progress = 0.65
    this.pop.startPlay('欢迎光临，今天想吃点什么？')
  }
}

const NewsPage = prefab(NewsPanel, view => (
  <Area width={808} height={520}>
    <Column gap={32}>
      <Text look="heading" size={44} add={[use(ColorGradient, { colors: GOLD })]}>
        美食庆典
      </Text>
      <CountDown ref={view.cd} />
      <Progress ref={view.bar} width={600} />
      <LinkText ref={view.text} links={view.links} width={640} />
      <Text ref={view.labChosen} look="note">
        点一点蓝色的字
      </Text>
      <TypedText ref={view.pop} width={640} height={40} />
    </Column>
  </Area>
))

/**
 * Declared below `NewsPage`, which reads it only inside its build function; that function must not
 * run before this line has been evaluated, or the constant is not yet there.
 */
const GOLD = ['#e8640c', '#e8640c', '#ffb52b', '#ffb52b']

/** Tabs with their pages, a ring of banners, pages to leaf through, and every kind of text. */
export class PageSamples extends UIView {
  tab!: Tab
  dots!: Node[]
  banners!: PageView<Dish>
  recipes!: RecipePanel
  news!: NewsPanel
  btnClose!: Node
  /** The tab that is open at first. */
  first = 0

  override onInit(): void {
    this.banners.datas = DISHES
    // Lights the dot of the second tab, the news; dots are hidden or shown through `active` on
    // their nodes.
    this.dots[1]!.active = true
    // `first` is read here and nowhere else in the class, so a caller who wants another tab has to
    // set it before `onInit`; later changes do nothing.
    this.tab.selectIndex = this.first
  }
}

/**
 * The pages stand in the order of the labels, recipes before news, and have to be moved together
 * with them. Their size of 808 by 520 is repeated in both panels and leaves 16 on each side within
 * the box of 840 by 552.
 */
export default prefab(PageSamples, view => (
  <Popup title="美食周刊" close={view.btnClose}>
    <Carousel ref={view.banners} page={Banner} width={840} height={220} />
    <Tabs ref={view.tab} labels={['菜谱', '新闻']} dots={view.dots} width={600} />
    <ListBox width={840} height={552}>
      <TabPages tab={view.tab} width={808} height={520}>
        <Include prefab={RecipePage} ref={view.recipes} />
        <Include prefab={NewsPage} ref={view.news} />
      </TabPages>
    </ListBox>
  </Popup>
))
