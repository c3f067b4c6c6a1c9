/*
 * Lays out two lists for changing a treasure: those owned, with a button to equip, and those
 * missing, with a button that leads to where they are found. The two row classes share size and
 * button placement, and each list has a note in its middle for when it is empty.
 */
import { prefab } from '#engine'
import {
  TreasureHaveSwitchCell,
  TreasureNoHaveSwitchCell,
  TreasureSwitchView,
} from '#game/play/bag/treasure/TreasureSwitchView'
import { Area, Button, CloseHint, Column, Heading, ItemSpot, List, ListBox, Popup, skin, Text } from '#kit'

const WIDTH = 848
/**
 * With the gap of 8 a row takes 192: the upper list shows three, 576, and the lower one two, 384.
 */
const HEIGHT = 184
/**
 * Without the const assertion, size would widen to string and no longer match the sizes that a
 * button names.
 */
const action = { size: 'small', width: 160, right: 20, centerY: 2 } as const

/**
 * The note that it is worn and the button share the right side, so the view should show one of
 * them.
 */
const owned = prefab(TreasureHaveSwitchCell, view => (
  <Area width={WIDTH} height={HEIGHT} add={[skin('row')]}>
    <ItemSpot node={view.ctn} left={24} centerY={2} />
    <Column left={192} centerY={2} gap={12} cross="start">
      <Text ref={view.labName} look="heading" size={30} />
      <Text ref={view.playNum} look="note" />
    </Column>
    <Text node={view.have} look="good" right={56} centerY={2}>
      已装备
    </Text>
    <Button ref={view.ment} {...action}>
      装备
    </Button>
  </Area>
))

const missing = prefab(TreasureNoHaveSwitchCell, view => (
  <Area width={WIDTH} height={HEIGHT} add={[skin('row')]}>
    <ItemSpot node={view.ctn} left={24} centerY={2} />
    <Column left={192} centerY={2} gap={12} cross="start">
      <Text ref={view.labName} look="heading" size={30} />
      <Text look="note">野外获取</Text>
    </Column>
    <Button ref={view.ment} kind="quiet" {...action}>
      前往
    </Button>
  </Area>
))
/**
 * The gap here is the 8 that both lists add to each row when they reckon their height.
 */
const list = { width: WIDTH, gap: 8 }

export default prefab(TreasureSwitchView, view => (
  <Popup title="宝物更换" width={WIDTH + 112} gap={16}>
    <Heading>已拥有宝物</Heading>
    <ListBox>
      <List ref={view.have} cell={owned} {...list} height={3 * (HEIGHT + 8)} />
      <Text node={view.none} look="note" centerX={0} centerY={0}>
        还没有这位食灵拿得动的宝物
      </Text>
    </ListBox>
    <Heading>未拥有宝物</Heading>
    <ListBox>
      <List ref={view.noHave} cell={missing} {...list} height={2 * (HEIGHT + 8)} />
      <Text node={view.complete} look="note" centerX={0} centerY={0}>
        天下的宝物，都在你这儿了
      </Text>
    </ListBox>
    <CloseHint />
  </Popup>
))
