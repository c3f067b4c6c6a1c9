import { TabPanelView } from '#game/base/ui/comp/TabPanel'

/** How the player's heroes stand in each mode. */
export class PositionView extends TabPanelView {}
