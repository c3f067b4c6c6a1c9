/*
 * Lays out a list row for one player: the head at the left, three lines of text beside it, the
 * caller's children at the right. Only four fields of the view are needed, so another cell that
 * has them can use the row too.
 */
import type { Fields, LayoutNode } from '#engine'
import type { PlayerCell } from '#game/play/friend/PlayerCell'
import { Cell, Column, ListRow, type Place, Row, Text } from '#kit'
import { playerHead } from '../player/head'

const PLAYER_HEIGHT = 172

/** A player in a list; what can be done comes as children, held at the right. */
export const PlayerRow = ({
  view,
  width,
  children,
}: {
  view: Pick<Fields<PlayerCell>, 'head' | 'labName' | 'labPower' | 'labOnline'>
  /**
   * The name is fitted to 240 and so ends by 172 + 240 = 412; the children need the rest.
   */
  width: number
  children: Place['children']
}): LayoutNode => (
  <ListRow width={width} height={PLAYER_HEIGHT} frame="row">
    <Cell of={playerHead} ref={view.head} left={24} centerY={4} />
    <Column left={172} centerY={2} gap={6} cross="start">
      <Text ref={view.labName} size={32} width={240} fit />
      <Text ref={view.labPower} look="note" />
      <Text ref={view.labOnline} size={26} />
    </Column>
    <Row right={24} centerY={2} gap={8}>
      {children}
    </Row>
  </ListRow>
)
