/*
 * Lays out the page for taking envelopes: a note line over a list of packets, with an empty text
 * in the same box as the list.
 */
import { prefab } from '#engine'
import { EnvelopeCell, EnvelopeTakeView } from '#game/play/guild/envelope/EnvelopeTakeView'
import { Area, Button, Column, Empty, Image, List, ListBox, ListRow, Text } from '#kit'

/**
 * Used for the row and for the list's width.
 */
const ROW = { width: 816, height: 160 }

/**
 * The take and look buttons stand on the same spot at the right edge, so the view has to show one
 * of them at a time. The amount left is placed 248 from the right to stay clear of both.
 */
const packetRow = prefab(EnvelopeCell, view => (
  <ListRow {...ROW} frame="row">
    <Image ref={view.icon} width={88} height={110} left={36} centerY={2} />
    <Column left={152} centerY={2} gap={8} cross="start">
      <Text ref={view.labName} look="heading" size={32} />
      <Text ref={view.labSender} look="note" />
    </Column>
    <Text ref={view.labLeft} right={248} centerY={2} />
    <Button node={view.btnTake} size="small" right={28} centerY={2}>
      抢
    </Button>
    <Button node={view.btnLook} kind="quiet" size="small" right={28} centerY={2}>
      看看
    </Button>
  </ListRow>
))

/**
 * The list box starts at 60 to leave room for the note line, and runs to the bottom as no buttons
 * follow.
 */
export default prefab(EnvelopeTakeView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Text ref={view.labTimes} look="note" left={16} top={12} />
    <ListBox flow="free" left={0} right={0} top={60} bottom={0}>
      <List ref={view.list} cell={packetRow} width={ROW.width} gap={4} top={16} bottom={16} centerX={0} />
      <Empty node={view.none}>今天还没有人发红包</Empty>
    </ListBox>
  </Area>
))
