/*
 * Builds the talent page: four talent slots in a row, a note and a button to the research. Each
 * slot is a HeroTalentGridCell prefab bound to view.cells by its index. The page hangs from the
 * bottom edge, and both it and its column take their height from developFoot, so they change
 * together.
 */
import { prefab } from '#engine'
import { HeroTalentGridCell } from '#game/play/hero/talent/HeroTalentGridCell'
import { HeroTalentView } from '#game/play/hero/talent/HeroTalentView'
import { Area, Button, Cell, Column, Frame, Heading, Image, ListBox, press, RedDot, skin, Tag, Text } from '#kit'
import { developFoot } from '../../hero/develop'

/**
 * Four cells of 220 and three gaps of 12 take 916, which fits in this width.
 */
const WIDTH = 984
/**
 * Used by the slot and by its unlockable overlay, so that the overlay covers it exactly.
 */
const SIZE = 152

/**
 * The states of a slot are separate overlays, and none starts inactive here, so code has to switch
 * off those that don't apply. The unlockable state has its own faint lock, raised by 22 to clear
 * the tag below it.
 */
const slotCell = prefab(HeroTalentGridCell, view => (
  <Area width={220} height={230} add={[press()]}>
    <Area width={SIZE} height={SIZE} top={8} centerX={0} add={[skin('slot')]}>
      <Image ref={view.icon} width={124} height={124} />
      <Frame frame="lock" node={view.lock} />
      <Area node={view.canUnlock} width={SIZE} height={SIZE}>
        <Frame frame="lock" y={22} opacity={150} />
        <Tag color="#4ea72e" bottom={14} centerX={0}>
          可解锁
        </Tag>
      </Area>
      <Frame frame="plus" node={view.plus} width={68} height={70} />
      <RedDot node={view.dot} right={-10} top={-10} />
    </Area>
    <Text ref={view.labName} size={26} width={216} fit align="center" bottom={12} centerX={0} />
  </Area>
))

/** A page of the development screen. */
export default prefab(HeroTalentView, view => (
  <Area left={0} right={0} bottom={0} height={developFoot}>
    <Column width={WIDTH} height={developFoot} bottom={0} centerX={0} pad={[48, 0, 48, 0]} align="between">
      <Heading>天赋</Heading>
      <ListBox width={WIDTH} flow="row" pad={[40, 24]} gap={12} align="between">
        {[0, 1, 2, 3].map(index => (
          <Cell of={slotCell} ref={view.cells[index]} />
        ))}
      </ListBox>
      <Text look="note" width={760} align="center">
        协会里学来的本事，食灵可以穿在身上。星级越高，能穿的越多。
      </Text>
      <Button node={view.btnResearch} size="large">
        天赋研究
      </Button>
    </Column>
  </Area>
))
