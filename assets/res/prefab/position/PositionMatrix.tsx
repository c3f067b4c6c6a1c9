/*
 * Builds the dialog for changing the battle layout: a grid of layout cards and a confirm button,
 * with PositionMatrixView filling the grid and handling the press.
 */
import { prefab } from '#engine'
import { PositionMatrixCell } from '#game/play/position/PositionMatrixCell'
import { PositionMatrixView } from '#game/play/position/PositionMatrixView'
import { Area, Button, FullList, Image, Popup, press, skin, Tag, Text } from '#kit'

/**
 * The highlight and the "current" tag are separate nodes, so a card can carry either or both. Two
 * cards and one gap make 2 × 400 + 24 = 824, the width of the grid, which gives two columns.
 */
const layoutCell = prefab(PositionMatrixCell, view => (
  <Area width={400} height={340} add={[skin('row'), press(undefined, 1.03)]}>
    <Area node={view.light} left={0} right={0} top={0} bottom={0} add={[skin('rowOn')]} />
    <Image ref={view.img} width={230} height={230} top={22} centerX={0} />
    <Text ref={view.labName} bottom={24} centerX={0} />
    <Tag node={view.current} color="#4ea72e" left={8} top={8}>
      当前
    </Tag>
  </Area>
))

export default prefab(PositionMatrixView, view => (
  <Popup title="阵法变换" close={view.btnClose}>
    <FullList ref={view.matrixList} cell={layoutCell} flow="grid" width={824} gap={24} />
    <Button node={view.btnConfirm}>确认</Button>
  </Popup>
))
