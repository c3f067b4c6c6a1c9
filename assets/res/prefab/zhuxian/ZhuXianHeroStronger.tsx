/*
 * Lays out the page that compares a chosen hero with the best on the server. Heroes are picked in
 * a horizontal list on top, the chosen one's name and icon stand under it, and a list of areas
 * with two bars each fills the rest. The view fills both lists.
 */
import { prefab } from '#engine'
import { ZhuXianHeroStrategyHeroCell } from '#game/play/zhuXian/strategy/ZhuXianHeroCell'
import { ZhuXianHeroStronger } from '#game/play/zhuXian/strategy/ZhuXianHeroStronger'
import { ZhuXianHeroStrongerCell } from '#game/play/zhuXian/strategy/ZhuXianHeroStrongerCell'
import { Area, Column, Image, ItemSpot, List, Progress, palette, Row, skin, Text } from '#kit'
import { cardSize, HeroCard } from '../../hero/card'
import { guide } from '../../zhuxian/fold'

const SMALL = 0.74
/**
 * Leaves a margin of 4 on each side of the shrunken hero card, where the background behind it can
 * show.
 */
const card = { width: cardSize.width * SMALL + 8, height: cardSize.height * SMALL + 8 }

/**
 * The background starts hidden and comes before the card, so once active it appears as a rim, not
 * over the hero.
 */
const heroCell = prefab(ZhuXianHeroStrategyHeroCell, view => (
  <Area {...card}>
    <Area node={view.bg} active={false} {...card} color={palette.main} add={[skin('whiteRound')]} />
    <HeroCard view={view} scale={SMALL} />
  </Area>
))

const ROW = { width: guide.width, height: 190 }
/**
 * Both bars share one length, and the labels before them one width of 88, so their fills can be
 * compared by eye.
 */
const BAR = 420

const areaCell = prefab(ZhuXianHeroStrongerCell, view => (
  <Area {...ROW} add={[skin('row')]}>
    <Image ref={view.icon} width={112} height={112} left={24} centerY={6} />
    <Column left={156} top={20} gap={4} cross="start">
      <Text ref={view.labTitle} look="heading" size={30} />
      <Text ref={view.labDesc} look="small" width={ROW.width - 196} />
    </Column>
    <Column left={156} bottom={24} gap={6} cross="start">
      <Row gap={12}>
        <Text look="small" width={88}>
          我
        </Text>
        <Progress ref={view.barSelf} width={BAR} height={24} />
        <Text ref={view.labScore} look="number" size={26} />
      </Row>
      <Row gap={12}>
        <Text look="small" width={88}>
          本服最高
        </Text>
        <Progress ref={view.barTop} width={BAR} height={24} color="green" />
      </Row>
    </Column>
  </Area>
))

/**
 * Everything is stacked from the card height: the 96-high icon starts 16 below the heroes and ends
 * at 112, and the areas follow at 128.
 */
export default prefab(ZhuXianHeroStronger, view => (
  <Area width={guide.width} height={guide.height}>
    <List
      ref={view.heroes}
      cell={heroCell}
      select
      horizontal
      width={guide.width}
      height={card.height}
      gap={4}
      top={0}
    />
    <Row left={8} top={card.height + 16} gap={20}>
      <ItemSpot node={view.ctn} size={96} />
      <Text ref={view.labName} look="heading" />
    </Row>
    <List ref={view.areas} cell={areaCell} width={ROW.width} top={card.height + 128} bottom={0} gap={8} centerX={0} />
  </Area>
))
