/*
 * Builds the hero catalogue page: a scrolling grid of titles and cards, with a filter bar above
 * and a button below. TujianList receives both cell prefabs along with the scroll view and content
 * node, and is itself handed to the view. The scroll area leaves 116 at the top and 124 at the
 * bottom for the bar and the button. The filter bar comes last, so it is drawn over the list.
 */
import { Layout, local, Mask, type Node, prefab, ScrollView, use } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { TujianItemCell, TujianTitleCell } from '#game/play/hero/tujian/TujianItemCell'
import { TujianList } from '#game/play/hero/tujian/TujianList'
import { TujianView } from '#game/play/hero/tujian/TujianView'
import { Area, Button, Image, ListRow, palette, press, RedDot, Row, skin, Text } from '#kit'
import { HeroFilterBar } from '../../hero/filter'

/**
 * Exactly one line of cards: four of 242 and three gaps of 16 make 1016. With a wider card or gap,
 * only three would fit.
 */
const WIDTH = 1016
/** Four in a line. */
const CARD = { width: 242, height: 366 } as const

/**
 * As wide as the content node, so no card fits beside it on a line.
 */
const titleCell = prefab(TujianTitleCell, view => (
  <Area width={WIDTH} height={104}>
    <Area left={0} right={0} bottom={20} height={4} color={palette.wood} opacity={90} add={[skin('whiteRound')]} />
    <Row left={8} centerY={2} pad={[0, 24, 0, 0]} gap={8}>
      <Image ref={view.tag} width={150} height={78} />
    </Row>
    <Row right={8} centerY={4} pad={[4, 28, 8, 28]} add={[skin('currency')]}>
      <Text ref={view.count} look="count" size={30} />
    </Row>
  </Area>
))

/**
 * The picture, its mask and the grey shade are all 218 by 338 and raised by 2, so they must be
 * changed together. The shade comes after the stars and the name and darkens them too, while the
 * red dot follows it and stays bright.
 */
const itemCell = prefab(TujianItemCell, view => (
  <ListRow {...CARD} frame="row" add={[press()]}>
    <Area width={CARD.width - 24} height={CARD.height - 28} y={2} add={[use(Mask)]}>
      <Image ref={view.img_head} width={CARD.width - 24} height={CARD.height - 28} />
    </Area>
    <Image ref={view.camp} width={60} height={60} left={18} top={18} />
    <Image ref={view.job} width={48} height={48} right={20} top={22} />
    <Row bottom={62} centerX={0} gap={-4}>
      {[0, 1, 2, 3, 4].map(index => (
        <Image ref={view.stars[index]} width={34} height={34} />
      ))}
    </Row>
    <Text
      ref={view.labName}
      look="count"
      size={28}
      width={CARD.width - 40}
      fit
      align="center"
      bottom={22}
      centerX={0}
    />
    <Area
      node={view.grey}
      width={CARD.width - 24}
      height={CARD.height - 28}
      y={2}
      color={palette.shade}
      opacity={150}
      add={[skin('white')]}
    />
    <RedDot node={view.dot} right={-4} top={-4} />
  </ListRow>
))

/**
 * Joins the ScrollView to the TujianList on the same node, without passing through a field of the
 * view.
 */
const scrollView = local<ScrollView>()
/**
 * The node that scrolls, named by both components and filled in by the inner area. Its layout
 * resizes it to fit the cells, and the anchor at the top makes it grow downwards.
 */
const content = local<Node>()

/** A page of the hero window. */
export default prefab(TujianView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Area
      left={0}
      right={0}
      top={116}
      bottom={124}
      add={[
        use(ScrollView, { content }, scrollView),
        use(Mask),
        use(TujianList, { title: titleCell, item: itemCell, scrollView, content }, view.tujianList),
      ]}
    >
      <Area
        node={content}
        width={WIDTH}
        anchorY={1}
        add={[
          use(Layout, {
            type: 'grid',
            resize: 'container',
            spacingX: 16,
            spacingY: 16,
            paddingBottom: 24,
            align: 'start',
          }),
        ]}
      />
    </Area>
    <Button node={view.yokeBtn} dotTypes={[DotType.HeroYokeEnter]} bottom={12} centerX={0}>
      食灵羁绊
    </Button>
    <HeroFilterBar down ref={view.filter} top={0} centerX={0} />
  </Area>
))
