/*
 * Lays out the rename popup: one input and two buttons.
 */
import { prefab } from '#engine'
import { ManorHallChangeNameView } from '#game/play/manor/hall/ManorHallChangeNameView'
import { Button, Input, Popup, Row } from '#kit'

/**
 * The placeholder tells the player the limit of six, so it must change together with maxLength.
 */
export default prefab(ManorHallChangeNameView, view => (
  <Popup title="庄园改名" width={760}>
    <Input ref={view.input} placeholder="请输入名字(最多六个汉字)" maxLength={6} width={600} />
    <Row gap={32}>
      <Button node={view.btnNo} kind="quiet">
        取消
      </Button>
      <Button node={view.btnYes}>确定</Button>
    </Row>
  </Popup>
))
