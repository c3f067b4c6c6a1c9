import { TabPanelView } from '#game/base/ui/comp/TabPanel'

/** The heroes of friends that can be borrowed. */
export class HelpView extends TabPanelView {}
