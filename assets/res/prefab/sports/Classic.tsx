/*
 * Lays out the championship screen: five pages above a bottom navigation bar. The bar's tabs and
 * the page container share view.tab, so picking a tab selects the page at the same position.
 */
import { Include, prefab } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { ClassicView } from '#game/play/sports/classic/ClassicView'
import { barHeights, NavBar, Screen, TabPages, Tabs } from '#kit'
import { bracketPage, guessPage, helpPage, recordPage } from '../../sports/classicPages'
import { stagePage } from '../../sports/classicStage'

const { Sprots_Classic_Tab, Sprots_Classic_Task, Sprots_Classic_Task2 } = DotType

/**
 * Pages, labels and icons must keep one order. Dot types go by index as well: the two undefined
 * entries skip the first two tabs, and the list stops at four, leaving the fifth without a dot.
 * The pages end at barHeights.bottom to leave room for the bar.
 */
export default prefab(ClassicView, view => (
  <Screen title="王者赛" back={view.btnClose} help={view.btnHelp} topBar>
    <TabPages tab={view.tab} left={0} right={0} top={0} bottom={barHeights.bottom}>
      <Include prefab={stagePage} />
      <Include prefab={bracketPage} />
      <Include prefab={guessPage} />
      <Include prefab={helpPage} />
      <Include prefab={recordPage} />
    </TabPages>
    <NavBar>
      <Tabs
        ref={view.tab}
        kind="nav"
        labels={['舞台', '对阵', '竞猜', '应援', '战绩']}
        icons={[
          'img/enter/icon/podium_gold',
          'img/enter/icon/crossed-swords_orange',
          'img/enter/icon/cheerful_orange',
          'img/enter/icon/megaphone_red',
          'img/enter/icon/scroll-unfurled_brown',
        ]}
        dotTypes={[undefined, undefined, [Sprots_Classic_Tab], [Sprots_Classic_Task, Sprots_Classic_Task2]]}
      />
    </NavBar>
  </Screen>
))
