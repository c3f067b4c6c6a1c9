/*
 * Lays out a hero's attributes in three sections, each with its own cell: basic values, special
 * values with a description, and the sources of bonuses with a button leading to them.
 */
import { prefab } from '#engine'
import { AttrCell } from '#game/base/util/cell/AttrCell'
import { HeroAttrAddCell, HeroSpecialAttrCell } from '#game/play/hero/attr/cells'
import { HeroAttrView } from '#game/play/hero/attr/HeroAttrView'
import { Area, Button, CloseHint, FullList, Heading, Image, List, Popup, skin, Text } from '#kit'

/**
 * Common width of the three cells and the bonus list; the popup adds 96 to it.
 */
const WIDTH = 848

/**
 * The background is a separate node behind the texts, so the view can hide it in some rows without
 * hiding the values.
 */
const baseCell = prefab(AttrCell, view => (
  <Area width={WIDTH} height={60}>
    <Area node={view.imgBg} width={WIDTH} height={60} add={[skin('row')]} />
    <Image ref={view.imgType} width={40} height={40} left={16} centerY={2} />
    <Text ref={view.labType} left={68} centerY={2} />
    <Text ref={view.labValue} look="number" size={30} left={208} centerY={2} />
  </Area>
))

/**
 * The description starts at 848 - 20 - 500 = 328, which leaves 120 for the value that begins at
 * 208. A longer value would run into it.
 */
const specialCell = prefab(HeroSpecialAttrCell, view => (
  <Area width={WIDTH} height={68}>
    <Area node={view.imgBg} width={WIDTH} height={68} add={[skin('row')]} />
    <Image ref={view.imgType} width={40} height={40} left={16} centerY={2} />
    <Text ref={view.labType} left={68} centerY={2} />
    <Text ref={view.labValue} look="number" size={28} left={208} centerY={2} />
    <Text ref={view.labDesc} look="note" size={23} width={500} fit align="right" right={20} centerY={2} />
  </Area>
))

/**
 * Here the background belongs to the row itself and is not bound to the view, unlike in the two
 * cells above.
 */
const bonusCell = prefab(HeroAttrAddCell, view => (
  <Area width={WIDTH} height={88} add={[skin('row')]}>
    <Text ref={view.labName} left={28} centerY={4} />
    <Text ref={view.labLevel} look="number" size={30} left={420} centerY={4} />
    <Button node={view.btnGo} kind="quiet" size="small" width={150} height={72} right={12} centerY={2}>
      前往
    </Button>
  </Area>
))

/**
 * The bonus list has a fixed height of 272, exactly three rows of 88 with two gaps of 4; further
 * rows have to be scrolled to.
 */
export default prefab(HeroAttrView, view => (
  <Popup width={WIDTH + 96}>
    <Heading>基础属性</Heading>
    <FullList ref={view.baseList} cell={baseCell} flow="column" gap={0} />
    <Heading>特殊属性</Heading>
    <FullList ref={view.specialList} cell={specialCell} flow="column" gap={0} />
    <Heading>加成项</Heading>
    <List ref={view.addList} cell={bonusCell} width={WIDTH} height={272} gap={4} />
    <CloseHint />
  </Popup>
))
