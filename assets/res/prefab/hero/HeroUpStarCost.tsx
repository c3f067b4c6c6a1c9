/*
 * Builds the window for choosing the heroes to be used up: a count of those chosen, the list and
 * two buttons.
 */
import { prefab } from '#engine'
import { HeroUpStarCostCell, HeroUpStarCostView } from '#game/play/hero/upStar/HeroUpStarCostView'
import { Area, Button, List, Popup, Row, skin, Text } from '#kit'
import { NobodyFits, PayerFace } from '../../hero/costs'

/**
 * Passes the three handles of the cell on to PayerFace, which holds the actual layout.
 */
const payerCell = prefab(HeroUpStarCostCell, view => <PayerFace ctn={view.ctn} mask={view.mask} lock={view.lock} />)

/**
 * The quiet button has no text here: its caption goes through view.noLab, so code must set it.
 */
export default prefab(HeroUpStarCostView, view => (
  <Popup title="选择材料">
    <Row gap={12}>
      <Text look="heading">已选择</Text>
      <Text ref={view.labNum} look="number" />
    </Row>
    <Area width={848} height={840} add={[skin('list')]}>
      <List ref={view.list} cell={payerCell} width={848} height={824} gap={12} pad={16} />
      <NobodyFits node={view.none} />
    </Area>
    <Row gap={40}>
      <Button node={view.no} label={view.noLab} kind="quiet" />
      <Button node={view.yes}>确定</Button>
    </Row>
  </Popup>
))
