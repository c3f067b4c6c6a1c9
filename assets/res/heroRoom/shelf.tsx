/*
 * Builds the panel from which furniture is put into a room: tabs and a filter on top, the piece
 * now in place at the left, the list of others at the right. The outer area only holds the
 * position; everything visible hangs under `view.sliding` and moves with that node.
 */
import { prefab } from '#engine'
import { FurCell } from '#game/play/heroRoom/FurBag/FurCell'
import { FurnitureShelf } from '#game/play/heroRoom/FurBag/FurnitureShelf'
import { Area, Button, Column, Empty, ItemSpot, List, ListBox, ListRow, skin, Tabs, Text } from '#kit'
import { FurFilterBar } from './filter'

/**
 * The parts are fitted to this size. Boxes of 216 and 784 with margins of 24 leave 16 between
 * them; the filter ends 200 from the top and the boxes begin at 212.
 */
const [WIDTH, HEIGHT] = [1064, 560]

/**
 * Four of these fit side by side: 4 times 184 and three gaps of 4 make 748 of the list's 784.
 */
const piece = prefab(FurCell, view => (
  <ListRow width={184} height={232}>
    <ItemSpot node={view.ctn} top={4} centerX={0} />
    <Button node={view.btnPut} size="small" width={152} height={72} bottom={4} centerX={0}>
      摆放
    </Button>
  </ListRow>
))

/** Furniture for the chosen place, over the lower part of the house. */
export const furnitureShelf = prefab(FurnitureShelf, view => (
  <Area width={WIDTH} height={HEIGHT}>
    <Area node={view.sliding} width={WIDTH} height={HEIGHT} add={[skin('panel')]}>
      <Tabs ref={view.bagTab} labels={['储物区', '学习区', '休息区']} top={16} centerX={0} />
      <FurFilterBar ref={view.furFilter} top={96} centerX={0} />
      <ListBox flow="free" left={24} bottom={24} width={216} height={324}>
        <Text look="note" top={8} centerX={0}>
          当前摆放
        </Text>
        <Text ref={view.labVacant} look="note" width={170} align="center" />
        <Column node={view.placed} y={-18} gap={8}>
          <ItemSpot node={view.ctn} size={108} />
          <Button node={view.btnUp} size="small" width={160} height={68}>
            强化
          </Button>
          <Button node={view.btnTake} size="small" kind="quiet" width={160} height={68}>
            收起
          </Button>
        </Column>
      </ListBox>
      <ListBox flow="free" right={24} bottom={24} width={784} height={324}>
        <List ref={view.FurList} cell={piece} gap={4} pad={[8, 12]} width={784} height={308} renderMax={8} />
        <Empty node={view.none} scale={0.7}>
          没有适合这里的家具，去全屋定制看看
        </Empty>
      </ListBox>
    </Area>
  </Area>
))
