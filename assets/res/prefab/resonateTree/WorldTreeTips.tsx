/*
 * Lays out the result notice of the world tree: a banner with rays on top and, below it, a panel
 * with heroes, a line of text and a change of level.
 */
import { prefab } from '#engine'
import { WorldTreeTipsCell, WorldTreeTipsView } from '#game/play/resonateTree/tree/WorldTreeTipsView'
import { Area, CloseHint, Column, Effect, Frame, ItemSpot, List, Panel, Row, SuccessTitle, Text } from '#kit'

const cell = prefab(WorldTreeTipsCell, view => (
  <Area width={144} height={144}>
    <ItemSpot node={view.ctn} />
  </Area>
))

/**
 * The banner hangs under springFrame, so rays and title can be moved or animated as one. The level
 * row has its own node, so the view can drop it when only the text applies. Five hero cells take
 * 768 of the 912 inside the list's padding; a sixth needs 924 and makes the list scroll.
 */
export default prefab(WorldTreeTipsView, view => (
  <Area width={1080} height={760}>
    <Area node={view.springFrame} top={0} centerX={0}>
      <Effect url="ui/common/rays" />
      <SuccessTitle title="世界之树" />
    </Area>
    <Panel width={1000} bottom={0} centerX={0} cross="center" gap={32} pad={[56, 32]}>
      <Area width={936} height={176}>
        <List ref={view.list} center={view.center} cell={cell} horizontal width={936} height={168} gap={12} pad={12} />
      </Area>
      <Text ref={view.textNode} look="heading" size={32} />
      <Row node={view.levels} gap={56}>
        <Column gap={4}>
          <Text look="note">初始等级</Text>
          <Text ref={view.initialLv} look="number" />
        </Column>
        <Frame frame="arrow" width={64} height={66} />
        <Column gap={4}>
          <Text look="note">共享等级</Text>
          <Text ref={view.shareLv} look="number" />
        </Column>
      </Row>
    </Panel>
    <CloseHint />
  </Area>
))
