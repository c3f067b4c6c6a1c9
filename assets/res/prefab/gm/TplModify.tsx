/*
 * Lays out a popup for reading and overwriting single fields of the template tables. Each line
 * names a sheet, an ID and a field, and has its own read, write and clear buttons, while the
 * popup's buttons add a line or clear them all.
 */
import { prefab } from '#engine'
import { TplModifyCell } from '#game/play/gm/TplModifyCell'
import { TplModifyView } from '#game/play/gm/TplModifyView'
import { Area, Button, Input, List, ListBox, Popup, RoundButton, Row, skin, Text } from '#kit'

/**
 * Header strip, lines and list share this width, which keeps the columns aligned.
 */
const WIDTH = 944

/**
 * Both write buttons work from the one editValue input; the button chosen says whether its text
 * counts as a number or a string. The inputs take 888 plus three gaps of 10, 918 of the 944.
 */
const line = prefab(TplModifyCell, view => (
  <Area width={WIDTH} height={212} add={[skin('row')]}>
    <Row gap={10} top={18} centerX={0}>
      <Input ref={view.editSheet} width={296} height={76} placeholder="表名" />
      <Input ref={view.editID} width={152} height={76} placeholder="ID" />
      <Input ref={view.editField} width={200} height={76} placeholder="字段名" />
      <Input ref={view.editValue} width={240} height={76} placeholder="字段值" />
    </Row>
    <Row gap={16} bottom={20} centerX={0}>
      <Button node={view.btnRead} size="small" kind="quiet">
        读取
      </Button>
      <Button node={view.btnWriteNum} size="small" width={220}>
        写入数值
      </Button>
      <Button node={view.btnWriteStr} size="small" width={220}>
        写入字符
      </Button>
      <RoundButton node={view.btnClear} face="close" scale={0.8} />
    </Row>
  </Area>
))

/**
 * The header offsets are set by hand to sit over the inputs, so changing an input's width means
 * moving them too.
 */
export default prefab(TplModifyView, view => (
  <Popup title="模板表修改" close={view.btnClose} width={1040} pad={[96, 32, 56, 32]}>
    <Area width={WIDTH} height={40}>
      <Text look="note" left={36}>
        表名
      </Text>
      <Text look="note" left={520}>
        字段名
      </Text>
      <Text look="note" left={730}>
        字段值
      </Text>
    </Area>
    <ListBox width={976} height={920} flow="free">
      <List ref={view.list} cell={line} width={WIDTH} gap={8} top={16} bottom={16} centerX={0} />
    </ListBox>
    <Row gap={32}>
      <Button node={view.btnClear} kind="quiet">
        清除所有
      </Button>
      <Button node={view.btnAdd}>新增</Button>
    </Row>
  </Popup>
))
