import { type Fields, Label, type LayoutNode, use } from '#engine'
import type { LarderWinView } from '#game/play/wild/larder/LarderWinView'
import { Area, FullList, itemCell, Row, Text } from '#kit'

/** What a climb that nobody watched came to. */
export const Climb = ({ view }: { view: Fields<LarderWinView> }): LayoutNode[] => [
  <Area height={110} width={600} add={[use(Label, { font: 'NotoSerifCJKsc-Bold', fontSize: 72 }, view.labHeadline)]} />,
  <Row gap={60}>
    <Text ref={view.labStart} />
    <Text ref={view.labCurrent} look="good" />
  </Row>,
  <FullList ref={view.rows[0]} cell={itemCell} gap={8} scale={0.9} />,
  <FullList ref={view.rows[1]} cell={itemCell} gap={8} scale={0.9} />,
]
