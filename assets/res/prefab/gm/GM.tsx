/*
 * Lays out a command tool as three layers in one box: command types, the commands of a type, and
 * the form for one command. The type list is visible at first, while menuBox and cmdBox start
 * inactive and cover the same area, so GMView moves between steps by switching them.
 */
import { prefab } from '#engine'
import { GMCmdCell, GMMenuCell, GMTypeCell, GMView } from '#game/play/gm/GMView'
import { Area, Button, Column, FullList, Input, List, ListBox, Popup, press, Row, skin, Text } from '#kit'

/**
 * Common to the cells, lists and texts.
 */
const WIDTH = 792
/**
 * The box is 160 taller than the menu list: 800 − 28 − 640 leaves 132 under it for the back
 * button.
 */
const HEIGHT = 640

/**
 * Labels shrink to fit 80 less than the row.
 */
const typeCell = prefab(GMTypeCell, view => (
  <Area width={WIDTH} height={104} add={[skin('row'), press(undefined, 1.02)]}>
    <Text ref={view.labName} width={WIDTH - 80} fit />
  </Area>
))

/**
 * Drawn like a type row but bound to its own class.
 */
const menuCell = prefab(GMMenuCell, view => (
  <Area width={WIDTH} height={104} add={[skin('row'), press(undefined, 1.02)]}>
    <Text ref={view.labName} width={WIDTH - 80} fit />
  </Area>
))

/**
 * One input per parameter of the command.
 */
const paramCell = prefab(GMCmdCell, view => <Input ref={view.edit} width={WIDTH} />)

/**
 * Leaving a form takes two steps back, as menuBox and cmdBox have separate back buttons.
 */
export default prefab(GMView, view => (
  <Popup title="GM工具极致简约版" close={view.btnClose} width={960}>
    <ListBox width={848} height={HEIGHT + 160} flow="free">
      <List ref={view.typeList} cell={typeCell} width={WIDTH} gap={8} top={28} bottom={28} centerX={0} />
      <Area node={view.menuBox} left={0} right={0} top={0} bottom={0} active={false}>
        <List ref={view.menuList} cell={menuCell} width={WIDTH} height={HEIGHT} gap={8} top={28} centerX={0} />
        <Button node={view.btnMenuBack} kind="quiet" bottom={24} centerX={0}>
          返回
        </Button>
      </Area>
      <Area node={view.cmdBox} left={0} right={0} top={0} bottom={0} active={false}>
        <Column gap={24} top={32} centerX={0}>
          <Text ref={view.labName} look="heading" width={WIDTH} />
          <Text ref={view.labDesc} look="note" width={WIDTH} />
          <FullList ref={view.paramList} cell={paramCell} flow="column" gap={16} />
        </Column>
        <Row gap={32} bottom={24} centerX={0}>
          <Button node={view.btnCmdBack} kind="quiet">
            返回
          </Button>
          <Button node={view.btnExecute}>执行</Button>
        </Row>
      </Area>
    </ListBox>
  </Popup>
))
