/*
 * Lists the chapters as wide cards, each with its picture, name, star count or opening condition,
 * and a chest. The list creates its cards from the cell prefab, and each card hands its nodes to
 * its own cell class.
 */
import { prefab } from '#engine'
import { FsmChapterCell } from '#game/play/wild/findSweetMap/FsmChapterCell'
import { FsmChapterView } from '#game/play/wild/findSweetMap/FsmChapterView'
import { Area, Frame, Image, List, ListRow, press, RedDot, Row, Tag, Text, Veil } from '#kit'

/**
 * The width also sets that of the list.
 */
const CARD = { width: 1000, height: 292 }
/**
 * Smaller than the card by 32 both ways, which leaves the frame visible around it.
 */
const PICTURE = { width: 968, height: 260 }

/**
 * The picture and the chest take presses separately, not the card as a whole. The opened row and
 * the lock share the lower left corner, so they are meant for different states.
 */
const chapterCard = prefab(FsmChapterCell, view => (
  <ListRow {...CARD} frame="row">
    <Image ref={view.picture} {...PICTURE} y={2} add={[press(undefined, 1.01)]} />
    <Text ref={view.labName} look="title" left={44} top={36} />
    <Row node={view.opened} left={36} bottom={32} gap={16}>
      <Veil flow="row" pad={[8, 24]} gap={8}>
        <Frame frame="starOn" width={44} height={44} />
        <Text ref={view.labStar} look="onDark" />
      </Veil>
      <Tag node={view.perfect} color="#e08a1e">
        完美收集
      </Tag>
    </Row>
    <Veil node={view.lock} flow="row" left={36} bottom={32} pad={[10, 24]} gap={10}>
      <Frame frame="lock" width={44} height={44} />
      <Text look="onDark" size={26}>
        开启条件:
      </Text>
      <Text ref={view.labNeed} look="onDark" size={26} />
    </Veil>
    <Area width={104} height={100} right={40} centerY={2}>
      <Area node={view.chest} width={104} height={100} add={[press()]}>
        <Frame frame="chest" />
      </Area>
      <RedDot node={view.dot} right={-6} top={-8} />
    </Area>
  </ListRow>
))

export default prefab(FsmChapterView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <List ref={view.list} cell={chapterCard} width={CARD.width} top={24} bottom={8} centerX={0} gap={8} pad={[8, 0]} />
  </Area>
))
