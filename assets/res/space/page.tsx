/*
 * Builds the sheet that presents a player, to be filled in by whichever page uses it. PlayerSheet
 * takes the bound fields of a view and lays out the figure, the facts beside it, the honours, the
 * heroes and the collection gauges, with openings where a page can add parts of its own. Fact and
 * Gauge are the repeated rows, and Fact is exported for use elsewhere. Nothing is computed from
 * the player here; the view writes through the refs it hands over.
 */
import {
  type Children,
  type Fields,
  type Label,
  type LayoutNode,
  type Node,
  type PrefabLayout,
  prefab,
  type Sink,
  Sprite,
  use,
} from '#engine'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { TitleImg } from '#game/base/ui/comp/TitleImg'
import type { PropCell } from '#game/play/bag/prop/PropCell'
import type { PlayerPage } from '#game/play/space/PlayerPage'
import { SpaceHonourCell } from '#game/play/space/SpaceHonourCell'
import {
  Area,
  Cell,
  Column,
  Effect,
  Frame,
  FullList,
  Heading,
  Image,
  Panel,
  type Place,
  Progress,
  press,
  propCell,
  Row,
  Screen,
  skin,
  Text,
} from '#kit'
import { playerHead } from '../player/head'

const WIDTH = 1032
/**
 * Height of the square, from which the parts around its lower edge are measured: the figure stands
 * at 1060 - 90 = 970, the title at 1008, and the panels start at 1076. Changing it moves them
 * together, but not the facts, which have a fixed top of 330.
 */
const SCENE = 1060

/**
 * Three of these with two gaps of 15 make 480, exactly the width of the facts above them. The
 * sheet asks for honours 0 to 2, so the view must offer three refs. The plus lies over the icon
 * and has its own node to be switched by.
 */
const honourCell = prefab(SpaceHonourCell, view => (
  <Area width={150} height={150} add={[skin('slot'), press()]}>
    <Image ref={view.icon} width={128} height={128} />
    <Frame node={view.add} frame="plus" scale={0.8} />
  </Area>
))

/** One thing that is told of a player. */
export const Fact = ({ name, children, ...place }: Place & { name: string }): LayoutNode => (
  <Area width={480} height={68} {...place} add={[skin('row'), ...(place.add ?? [])]}>
    <Text look="note" left={20} centerY={2}>
      {name}
    </Text>
    {children}
  </Area>
)

/**
 * Name, gap and bar take 100 + 24 + 760 = 884, which fits the panel of 1032 with its padding.
 */
const Gauge = ({ name, bar, label }: { name: string; bar: Sink<ProgressBar>; label: Sink<Label> }): LayoutNode => (
  <Row gap={24}>
    <Text width={100}>{name}</Text>
    <Progress ref={bar} label={label} width={760} />
  </Row>
)

interface PageProps {
  /**
   * The two members left out are not used by the sheet, so a page that opens with other parameters
   * can still pass its fields.
   */
  view: Omit<Fields<PlayerPage>, 'openParam' | 'onOpen'>
  title: string
  /** Beside the name and the area. */
  byName?: Children
  /**
   * Placed after the area's text in a row held at its right end, so it pushes that text to the
   * left.
   */
  byArea?: Children
  /**
   * Receives the node of the VIP row. The row is laid out without it as well, and labVip is bound
   * either way.
   */
  vip?: Sink<Node>
  /** The two parts that come in from their sides. */
  slides?: { readonly [index: number]: Sink<Node> }
  /** How a hero of the team is shown. */
  hero?: PrefabLayout<PropCell>
  /**
   * Added last, after the panels, directly in the screen.
   */
  children?: Children
}

/** A player's page: the figure on its square, what there is to tell, and what was collected. */
export const PlayerSheet = ({
  view,
  title,
  byName,
  byArea,
  vip,
  slides,
  hero = propCell,
  children,
}: PageProps): LayoutNode => (
  <Screen title={title} back={view.btnClose}>
    <Image url="img/space/square" left={0} right={0} top={0} height={SCENE} />
    <Area width={0} height={0} top={SCENE - 90} left={270} scale={0.96}>
      <Effect ref={view.model} />
    </Area>
    <Area node={slides?.[0]} left={32} top={28} width={500} height={128}>
      <Row name="appear" gap={20} width={500}>
        <Cell of={playerHead} ref={view.head} />
        <Column gap={8} cross="start">
          <Row gap={8}>
            <Image ref={view.sex} width={40} height={40} />
            <Text ref={view.labName} look="title" size={36} />
            {byName}
          </Row>
          <Row node={vip} gap={6} pad={[2, 16]} add={[skin('veil'), press()]}>
            <Text look="onDark" color="#ffd98a">
              VIP
            </Text>
            <Text ref={view.labVip} look="onDark" color="#ffd98a" />
          </Row>
        </Column>
      </Row>
    </Area>
    <Area left={270} top={SCENE - 52} add={[use(Sprite), use(TitleImg, {}, view.title), press()]} />
    <Area node={slides?.[1]} right={24} top={330} width={480} height={560}>
      <Column name="appear" gap={10}>
        <Fact name="战力:">
          <Text ref={view.labPower} look="number" size={32} right={24} centerY={2} />
        </Fact>
        <Fact name="【协会】">
          <Text ref={view.labGuild} right={24} centerY={2} />
        </Fact>
        <Fact name="地区:">
          <Row right={20} centerY={2} gap={12}>
            <Text ref={view.labArea} />
            {byArea}
          </Row>
        </Fact>
        <Fact name="区服:">
          <Text ref={view.labServer} right={24} centerY={2} />
        </Fact>
        <Row gap={15} pad={[16, 0, 0, 0]}>
          {[0, 1, 2].map(slot => (
            <Cell of={honourCell} ref={view.honours[slot]!} />
          ))}
        </Row>
      </Column>
    </Area>
    <Column top={SCENE + 16} centerX={0} gap={16}>
      <Panel width={WIDTH} pad={[16, 24, 24, 24]}>
        <Heading>食灵</Heading>
        <FullList ref={view.list} cell={hero} gap={24} height={116} />
      </Panel>
      <Panel width={WIDTH} pad={[16, 24, 28, 24]} gap={14}>
        <Heading>收集</Heading>
        <Gauge name="图鉴" bar={view.atlas} label={view.labAtlas} />
        <Gauge name="食灵" bar={view.heroes} label={view.labHeroes} />
        <Gauge name="皮肤" bar={view.skins} label={view.labSkins} />
      </Panel>
    </Column>
    {children}
  </Screen>
)
