import { TabPanelView } from '#game/base/ui/comp/TabPanel'

/** Every character there is. */
export class TujianView extends TabPanelView {}
