import { TabPanelView } from '#game/base/ui/comp/TabPanel'

/** One kind of things that a leader lends. */
export class PositionMasterPanel extends TabPanelView<null> {
  /** What the edited team has of it now; 0 or "" for nothing. */
  setUsingId(_id: string | number): void {}
}
