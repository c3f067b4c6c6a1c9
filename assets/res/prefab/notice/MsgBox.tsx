/*
 * Builds the general message box: rich text with an optional-looking check row, a divider, an item
 * grid, and a no/yes pair. MsgBoxView receives the nodes of each block separately, so it can
 * control panel, check row, divider and close hint one by one.
 */
import { prefab, use } from '#engine'
import { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import { CostCell } from '#game/base/util/cell/CostCell'
import { MsgBoxView } from '#game/play/notice/MsgBoxView'
import {
  Area,
  Button,
  Cell,
  Check,
  CloseHint,
  Cost,
  Divider,
  FullList,
  ItemRich,
  itemCell,
  Popup,
  press,
  Row,
  skin,
  Text,
} from '#kit'

/**
 * Inner width of the popup: 848 less the side padding of 56 twice.
 */
const WIDTH = 736

/** What a press of the button costs. */
const buttonCost = prefab(CostCell, view => <Cost ref={view.icon} label={view.labNum} look="button" size={34} />)

/**
 * The yes button is put together from an Area with skin and press because it carries a countdown
 * label and a cost cell. Both sit at y 5 in the middle, so they overlap if shown together. The
 * panel is anchored at its top, with the text at -30 and the check row at -170, so text taller
 * than 140 runs into the check row.
 */
export default prefab(MsgBoxView, view => (
  <Popup title={view.title} width={848} pad={[72, 56, 56, 56]}>
    <Area node={view.panel} width={WIDTH} height={268} anchorY={1}>
      <ItemRich ref={view.text} items={view.items} size={34} width={WIDTH - 32} anchorY={1} y={-30} />
      <Check node={view.checkRow} ref={view.check} anchorY={1} y={-170}>
        不再提示
      </Check>
    </Area>
    <Divider node={view.splitLine} width={WIDTH} />
    <FullList ref={view.fullList} cell={itemCell} flow="grid" width={WIDTH} align="center" gap={24} />
    <Row gap={48}>
      <Button ref={view.no} kind="quiet" width={288} />
      <Area width={288} height={104} add={[skin('button'), press(view.yes)]}>
        <Text
          ref={view.labYes}
          look="button"
          size={34}
          width={240}
          fit
          align="center"
          y={5}
          add={[use(LabelCountDown, {}, view.labCD)]}
        />
        <Cell of={buttonCost} ref={view.yesCostCell} y={5} />
      </Area>
    </Row>
    <CloseHint node={view.bgCloseNode} />
  </Popup>
))
