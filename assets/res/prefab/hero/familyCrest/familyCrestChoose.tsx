/*
 * Lays out a popup for choosing the crest's materials: a count of those chosen, a list of
 * candidates, and buttons to fill in at once or to confirm. FamilyCrestChooseView drives the list
 * and the notice.
 */
import { prefab } from '#engine'
import { FamilyCrestChooseCell, FamilyCrestChooseView } from '#game/play/hero/familyCrest/FamilyCrestChooseView'
import { Area, Button, CloseHint, List, Popup, Row, skin, Text } from '#kit'
import { NobodyFits, PayerFace } from '../../../hero/costs'

const candidateCell = prefab(FamilyCrestChooseCell, view => <PayerFace ctn={view.ctn} mask={view.mask} />)

/**
 * NobodyFits shares the Area with the list, so the notice appears in the list's own frame when the
 * view shows its node.
 */
export default prefab(FamilyCrestChooseView, view => (
  <Popup title="选择材料">
    <Row gap={12}>
      <Text look="heading">已选择:</Text>
      <Text ref={view.labNum} look="number" />
    </Row>
    <Area width={848} height={672} add={[skin('list')]}>
      <List ref={view.List} cell={candidateCell} width={848} height={656} gap={12} pad={16} />
      <NobodyFits node={view.none} />
    </Area>
    <Row gap={40}>
      <Button node={view.all} kind="quiet">
        一键放入
      </Button>
      <Button node={view.yes}>确定</Button>
    </Row>
    <CloseHint />
  </Popup>
))
