/*
 * Lays out the rename popup, where the view fills a tip line and a cost cell around the name
 * input.
 */
import { prefab } from '#engine'
import { RenameView } from '#game/play/space/rename/RenameView'
import { Button, Cell, CloseHint, costCell, Input, Popup, Row, Text } from '#kit'

/**
 * The limit of 6 appears both in maxLength and in the placeholder text, so change them together.
 */
export default prefab(RenameView, view => (
  <Popup title="改名" width={760}>
    <Text ref={view.labTip} />
    <Input ref={view.input} placeholder="请输入新的名称(最多6个汉字)" maxLength={6} width={560} />
    <Cell of={costCell} ref={view.cost} />
    <Row gap={40}>
      <Button node={view.btnNo} kind="quiet">
        取消
      </Button>
      <Button node={view.btnYes}>确定</Button>
    </Row>
    <CloseHint />
  </Popup>
))
