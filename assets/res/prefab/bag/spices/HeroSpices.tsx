/*
 * Lays out the full screen for a hero's spices: eight places in a ring with the suit skill in the
 * middle, and attributes and buttons at the foot. The upper area ends FOOT above the bottom edge,
 * so the ring centres itself in whatever height the screen leaves.
 */
import { prefab } from '#engine'
import { HeroSpicesCell } from '#game/play/bag/spices/HeroSpicesCell'
import { HeroSpicesView } from '#game/play/bag/spices/HeroSpicesView'
import { HeroSpicesAttCell, HerpSpicesSkillCell } from '#game/play/bag/spices/heroSpicesCells'
import {
  Area, Button, Cell, Column, Frame, FullList, Heading, Image, ItemSpot, ListBox, press, RedDot, Row, Screen, skin, Text,
} from '#kit' // biome-ignore format: a list

const WIDTH = 984
const WHEEL = 912
/**
 * From the middle of the wheel to the centre of a place. The wheel image is twice this, 752, so
 * its edge passes through the places.
 */
const RADIUS = 376
/** Attributes and buttons. */
const FOOT = 500

/**
 * Item, plus and lock are stacked on the same centre, so the view should show the one that fits
 * the state of the place. The press effect belongs to the circle's area alone, not to the whole
 * cell.
 */
const place = prefab(HeroSpicesCell, view => (
  <Area width={176} height={200}>
    <Area width={176} height={176} top={0} centerX={0} add={[press()]}>
      <Image ref={view.circle} width={176} height={176} />
    </Area>
    <Area width={112} height={112} y={-4}>
      <ItemSpot node={view.ctn} size={112} />
      <Frame node={view.jia} frame="plus" width={60} height={62} />
      <Frame node={view.suo} frame="lock" width={56} height={56} />
    </Area>
    <Area width={48} height={52} left={4} top={0} add={[skin('img/hero/spices/atlas/xljb')]}>
      <Text ref={view.quan} size={28} y={-4} />
    </Area>
    <Row pad={[0, 14]} bottom={8} centerX={0} add={[skin('currency')]}>
      <Text ref={view.labLevel} look="count" size={24} />
    </Row>
    <RedDot node={view.dot1} right={8} top={4} />
  </Area>
))

/**
 * Gets no offset where it is used, so it lands in the middle of the ring.
 */
const suitSkill = prefab(HerpSpicesSkillCell, view => (
  <Column width={240} gap={4}>
    <Area width={160} height={160} add={[press()]}>
      <Image ref={view.icon} width={152} height={152} />
    </Area>
    <Row pad={[0, 16]} add={[skin('currency')]}>
      <Text ref={view.labName} look="count" size={26} />
    </Row>
  </Column>
))

/**
 * Two of these and a gap of 8 take 920 of the list's 984 - 48 = 936, which gives two columns.
 */
const attribute = prefab(HeroSpicesAttCell, view => (
  <Area width={456} height={52} add={[skin('row')]}>
    <Text ref={view.attName} size={28} left={20} centerY={2} />
    <Text ref={view.num} look="good" size={28} right={20} centerY={2} />
  </Area>
))

/** Places stand around the wheel, the first at the top. */
const around = (index: number) => {
  // An eighth of a full turn per place; another number of places needs another step here.
  const angle = (Math.PI / 4) * index
  // Sine for x and cosine for y make index 0 the top and run clockwise: 0 gives (0, 376), 1 gives
  // (266, 266), 2 gives (376, 0). Rounding keeps the places on whole units.
  return { x: Math.round(Math.sin(angle) * RADIUS), y: Math.round(Math.cos(angle) * RADIUS) }
}

/**
 * The wheel image is a node apart from the places, so turning it leaves them upright and in
 * position. view.cells has to supply eight refs, one for each index. The dot on the last button is
 * the screen's own dot1, not the one in a place.
 */
export default prefab(HeroSpicesView, view => (
  <Screen title="香料" back={view.close} help={view.tip} topBar>
    <Area width={WIDTH} top={40} bottom={FOOT} centerX={0}>
      <Area width={WHEEL} height={WHEEL} centerX={0} centerY={-24}>
        <Area node={view.rotal} width={2 * RADIUS} height={2 * RADIUS} add={[skin('img/hero/spices/wheel')]} />
        <Cell of={suitSkill} ref={view.skill} />
        {Array.from({ length: 8 }, (_, index) => (
          <Cell of={place} ref={view.cells[index]} {...around(index)} />
        ))}
      </Area>
      <Button node={view.btnSuit} kind="quiet" size="small" left={0} top={0} width={148}>
        套装
      </Button>
      <Button node={view.btnImg} kind="quiet" size="small" right={0} top={0} width={148}>
        图鉴
      </Button>
    </Area>
    <Column width={WIDTH} bottom={28} centerX={0} gap={16}>
      <Heading>香料属性</Heading>
      <ListBox width={WIDTH} height={250} align="center">
        <FullList ref={view.list} cell={attribute} flow="grid" width={WIDTH - 48} gap={8} />
        <Text node={view.no} look="note">
          暂无属性
        </Text>
      </ListBox>
      <Row gap={24}>
        <Button node={view.btnUnload} kind="quiet">
          一键卸下
        </Button>
        <Button node={view.btnShop} kind="quiet">
          香料商店
        </Button>
        <Button node={view.btnLane} dot={view.dot1}>
          香料制坊
        </Button>
      </Row>
    </Column>
  </Screen>
))
