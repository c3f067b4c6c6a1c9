/*
 * Lays out the hero picker: the camp filter narrows the list, and the choice ends with the cancel
 * or confirm button.
 */
import { prefab } from '#engine'
import { HeroUpStarCostCell } from '#game/play/hero/upStar/HeroUpStarCostView'
import { HeroUpStarCostFilterView } from '#game/play/resonateTree/tree/HeroUpStarCostFilterView'
import { Area, Button, CloseHint, Empty, List, Popup, Row, skin } from '#kit'
import { PayerFace } from '../../hero/costs'
import { HeroCampFilterBar } from '../../hero/filter'

/**
 * Binds the same cell class as the star cost screen to the shared face, so a change to that face
 * shows in both places.
 */
const heroCell = prefab(HeroUpStarCostCell, view => <PayerFace ctn={view.ctn} mask={view.mask} lock={view.lock} />)

/**
 * The empty notice starts hidden and shares the list's area, so the view has to switch it on when
 * the filter leaves nothing. It is centred over the list rather than taking a place in the popup's
 * flow, which keeps the buttons where they are.
 */
export default prefab(HeroUpStarCostFilterView, view => (
  <Popup title="选择英雄">
    <HeroCampFilterBar ref={view.filter} />
    <Area width={848} height={840} add={[skin('list')]}>
      <List ref={view.list} cell={heroCell} width={848} height={824} gap={12} pad={16} />
      <Empty node={view.Nothing} active={false}>
        什么都没有
      </Empty>
    </Area>
    <Row gap={40}>
      <Button node={view.no} kind="quiet">
        取消
      </Button>
      <Button node={view.yes}>确定</Button>
    </Row>
    <CloseHint />
  </Popup>
))
