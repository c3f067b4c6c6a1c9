/*
 * Lays out two lists of crafting records, the player's own above those of the whole server. Each
 * list has its own row class and an empty message in its middle, which the view switches through
 * noneMine and noneAll.
 */
import { prefab } from '#engine'
import {
  SpicesMakingRecordAllCell,
  SpicesMakingRecordMyCell,
  SpicesMakingRecordView,
} from '#game/play/bag/spices/making/SpicesMakingRecordView'
import { Area, CloseHint, Empty, Heading, List, ListBox, Popup, Rich, skin } from '#kit'

const WIDTH = 848
const line = { width: WIDTH - 32, height: 68 }

const myCell = prefab(SpicesMakingRecordMyCell, view => (
  <Area {...line} add={[skin('row')]}>
    <Rich ref={view.st} size={26} left={24} centerY={2} />
  </Area>
))
/**
 * Looks like the player's own row but is bound to another class, so a change of looks has to be
 * made in both.
 */
const allCell = prefab(SpicesMakingRecordAllCell, view => (
  <Area {...line} add={[skin('row')]}>
    <Rich ref={view.st} size={26} left={24} centerY={2} />
  </Area>
))
/**
 * A row and its gap take 72, so 480 shows six rows and part of a seventh.
 */
const list = { width: WIDTH - 32, height: 480, gap: 4 }

export default prefab(SpicesMakingRecordView, view => (
  <Popup title="研制记录" width={WIDTH + 96} gap={16}>
    <Heading>【个人纪录】</Heading>
    <ListBox>
      <List ref={view.myList} cell={myCell} {...list} />
      <Empty node={view.noneMine} centerX={0} centerY={0}>
        还没磨过，石臼都等困了
      </Empty>
    </ListBox>
    <Heading>【全服记录】</Heading>
    <ListBox>
      <List ref={view.allList} cell={allCell} {...list} />
      <Empty node={view.noneAll} centerX={0} centerY={0}>
        街坊们的手艺，还没传到这里
      </Empty>
    </ListBox>
    <CloseHint />
  </Popup>
))
