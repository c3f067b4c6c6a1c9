/*
 * Lays out a full-screen choice among three buff cards; TrialBuffChangeCell binds a card's name,
 * its two attribute lines and its button.
 */
import { prefab } from '#engine'
import { TrialBuffChangeCell } from '#game/play/wild/trial/TrialBuffChangeCell'
import { TrialBuffChangeView } from '#game/play/wild/trial/TrialBuffChangeView'
import { Area, Backdrop, Button, Cell, Column, Row, skin, Text, Title } from '#kit'

/**
 * Three cards and two gaps take 3 * 324 + 2 * 16 = 1004 of the 1080 width, so a fourth card would
 * not fit.
 */
const CARD = { width: 324, height: 440 }
const SLOTS = 3
const LINES = 2

const buff = prefab(TrialBuffChangeCell, view => (
  <Area {...CARD} add={[skin('panel')]}>
    <Text ref={view.name1} look="heading" size={40} top={44} centerX={0} />
    <Column gap={14} y={20}>
      {Array.from({ length: LINES }, (_, index) => (
        <Text ref={view.atts[index]} look="good" />
      ))}
    </Column>
    <Button node={view.change} size="small" bottom={36} centerX={0}>
      选择
    </Button>
  </Area>
))

/**
 * view.slots must hold SLOTS entries, since the ! quiets the type checker without checking
 * anything at run time.
 */
export default prefab(TrialBuffChangeView, view => (
  <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0}>
    <Backdrop ref={view.bg} />
    <Title title="增益选择" y={330} />
    <Row gap={16}>
      {Array.from({ length: SLOTS }, (_, index) => (
        <Cell of={buff} ref={view.slots[index]!} {...CARD} />
      ))}
    </Row>
  </Area>
))
