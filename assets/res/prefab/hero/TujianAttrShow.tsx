/*
 * Lays out a popup that lists attribute changes as rows of old value, arrow and new value, with an
 * activate button below. The view fills the list through attrCell, one TujianAttrCell to a row.
 */
import { prefab } from '#engine'
import { TujianAttrCell, TujianAttrShowView } from '#game/play/hero/tujian/yoke/TujianAttrShowView'
import { Area, Button, CloseHint, Column, Frame, FullList, Image, ListBox, Popup, Row, skin, Text } from '#kit'

const WIDTH = 640

const attrCell = prefab(TujianAttrCell, view => (
  <Area width={WIDTH} height={64} add={[skin('row')]}>
    <Image ref={view.icon} width={44} height={44} left={20} centerY={2} />
    <Text ref={view.labName} left={80} centerY={2} />
    <Row right={24} centerY={2} gap={16}>
      <Text ref={view.labOld} />
      <Frame frame="arrow" node={view.arrow} width={40} height={42} />
      <Text ref={view.labValue} look="good" />
    </Row>
  </Area>
))

/**
 * The widths grow outwards from the row: 640 for the cell, 688 for the box with its two side pads
 * of 24, and 816 for the popup.
 */
export default prefab(TujianAttrShowView, view => (
  <Popup title={view.title} width={WIDTH + 176}>
    <Text look="note">食灵图鉴可提高全体食灵属性</Text>
    <ListBox width={WIDTH + 48} pad={[24, 24]}>
      <FullList ref={view.list} cell={attrCell} flow="column" gap={8} />
    </ListBox>
    <Column node={view.foot}>
      <Button node={view.btnActive} size="large">
        激活
      </Button>
    </Column>
    <CloseHint />
  </Popup>
))
