/*
 * Lays out the prayer panel: a row of notes to choose from, the possible rewards with their
 * chances under it, and two buttons for praying once or quickly. The view fills both horizontal
 * lists. The text for an empty choice comes after the notes, so it is drawn over their place. List
 * heights follow the cells: a note of 164 with 10 of padding above and below makes 184.
 */
import { prefab } from '#engine'
import { NoteCell, PrayPanel, SeeRewardCell } from '#game/play/resonateTree/pray/PrayPanel'
import { Area, Button, Cell, Frame, ItemSpot, List, priceCell, Row, skin, Text } from '#kit'

/** What may come of a prayer. */
export const chanceCell = prefab(SeeRewardCell, view => (
  <Area width={120} height={160}>
    <ItemSpot node={view.ctn} size={120} top={0} centerX={0} />
    <Text ref={view.pro} look="note" bottom={0} centerX={0} />
  </Area>
))

/**
 * The tick and its veil start hidden and lie over the item. The item's slot ends at x -6 and the
 * cell at 150, so number and price are centred between them at 72.
 */
const noteCell = prefab(NoteCell, view => (
  <Area width={300} height={164} add={[skin('row')]}>
    <Area left={20} centerY={2} width={124} height={124}>
      <ItemSpot node={view.ctn} size={124} />
      <Area node={view.mask} active={false} width={124} height={124}>
        <Frame frame="veil" width={118} height={118} opacity={130} />
        <Frame frame="tick" scale={1.2} />
      </Area>
    </Area>
    <Text ref={view.num} look="number" size={32} x={72} y={30} />
    <Cell of={priceCell} ref={view.cost} x={72} y={-26} scale={0.9} />
  </Area>
))

/** Notes to choose from, and what each may bring. */
export const prayPanel = prefab(PrayPanel, view => (
  <Area width={1032} height={580} add={[skin('panel')]}>
    <Area top={28} width={976} height={196} centerX={0} add={[skin('list')]}>
      <List ref={view.notes} cell={noteCell} horizontal width={960} height={184} gap={12} pad={[10, 8]} />
      <Text node={view.Nothing} look="note">
        什么都没有
      </Text>
    </Area>
    <Area top={236} width={976} height={212} centerX={0}>
      <Text node={view.caption} look="note" top={0} centerX={0}>
        【获得概率】
      </Text>
      <List
        ref={view.rewards}
        cell={chanceCell}
        horizontal
        width={960}
        height={168}
        bottom={0}
        centerX={0}
        gap={24}
        pad={[4, 60]}
      />
    </Area>
    <Row bottom={24} centerX={0} gap={48}>
      <Button node={view.quickBtn} kind="quiet">
        一键祈愿
      </Button>
      <Button node={view.prayBtn}>祈愿</Button>
    </Row>
  </Area>
))
