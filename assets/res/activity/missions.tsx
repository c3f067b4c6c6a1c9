/*
 * Lays out one goal as a row: rich title above, rewards in a nested sideways list below, and the
 * state on the right. Both buttons, the received note and any children lie in the same area, all
 * active as laid out, so the code behind the view picks what shows.
 */
import type { Children, Fields, Label, LayoutNode, Sink } from '#engine'
import type { MissionCell } from '#game/play/activity/missions/MissionCell'
import { Area, Button, List, ListRow, Rich, rewardCell, Text } from '#kit'

/**
 * The list ends at 24 + 700 = 724 and the button area begins at 1008 - 40 - 200 = 768, which
 * leaves 44 between them.
 */
const ROW = { width: 1008, height: 232 }

interface MissionRowProps {
  /**
   * Only the five fields bound below, so another view that has them can use this row too.
   */
  view: Pick<Fields<MissionCell>, 'labTitle' | 'btnGet' | 'btnGo' | 'iconGot' | 'list'>
  /**
   * When given, a label stands at the top right and the button area sinks from 68 to 44 above the
   * row's bottom to make room; when left out, no label is made.
   */
  progress?: Sink<Label>
  /** What else may stand in the place of its buttons. */
  children?: Children
}

/** A goal with what it gives; `progress` shows how far the player is. */
export const MissionRow = ({ view, progress, children }: MissionRowProps): LayoutNode => (
  <ListRow {...ROW} frame="panel">
    <Rich ref={view.labTitle} left={36} top={22} />
    <List
      ref={view.list}
      cell={rewardCell}
      horizontal
      nested
      width={700}
      height={132}
      gap={14}
      pad={10}
      left={24}
      bottom={24}
    />
    {progress && <Text ref={progress} look="number" size={30} width={220} fit align="center" right={32} top={26} />}
    <Area width={200} height={92} right={40} bottom={progress ? 44 : 68}>
      <Button node={view.btnGo} size="small" kind="quiet">
        前往
      </Button>
      <Button node={view.btnGet} size="small">
        领取
      </Button>
      <Text node={view.iconGot} look="note">
        已领取
      </Text>
      {children}
    </Area>
  </ListRow>
)
