import { TabPanelView } from '#game/base/ui/comp/TabPanel'

/** What people ask again and again; the answers stand in the layout. */
export class ZhuXianCommonQuestions extends TabPanelView {}
