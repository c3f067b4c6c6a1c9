/*
 * Lays out the shop: a keeper with a speech bubble in the upper part and the counter with its
 * goods below. One ShopPanel is included for each entry of shopTabs, and the captions come from
 * the same array, so page and tab agree by index. The Tabs bar fills view.tab and TabPages reads
 * it, which is how a tap on the bar changes the page.
 */
import { Include, prefab } from '#engine'
import { ShopView, shopTabs } from '#game/play/shop/ShopView'
import { Area, Backdrop, Bubble, Effect, NavBar, RoundButton, skin, TabPages, Tabs, Text } from '#kit'
import ShopPanel from './ShopPanel'

/** Where the counter begins, from the upper edge. */
const COUNTER = 440

/**
 * The counter's 1480 is the 1920 height less COUNTER's 440, written out as a number, so it has to
 * follow when COUNTER changes. The pages stop 150 above the bottom to leave room for the bar.
 */
export default prefab(ShopView, view => (
  <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0}>
    <Backdrop url="img/battle/bg/lantern" top={-360} centerX={0} />
    <Area left={0} right={0} top={136} height={COUNTER - 136}>
      <Area node={view.roleNode} x={190} y={-262}>
        <Effect url="40500/kanban" scale={0.62} />
      </Area>
      <Area node={view.dialogBox} x={-190} y={20}>
        <Bubble arrow="none" width={520}>
          <Text ref={view.text} width={456} />
        </Bubble>
      </Area>
      <Area right={64} top={56}>
        <RoundButton face="help" node={view.btnTip} />
      </Area>
    </Area>
    <Area left={0} right={0} top={COUNTER} bottom={0}>
      <Area node={view.bottomNode} width={1080} height={1480} left={0} right={0} top={0} bottom={0}>
        <Area left={-16} right={-16} top={0} bottom={0} add={[skin('panel')]} />
        <TabPages tab={view.tab} left={0} right={0} top={0} bottom={150}>
          {shopTabs.map((_, index) => (
            <Include prefab={ShopPanel} ref={view.pages[index]!} />
          ))}
        </TabPages>
        <NavBar back={view.btnClose} pad={[0, 0, 0, 104]}>
          <Tabs ref={view.tab} kind="nav" labels={shopTabs.map(({ caption }) => caption)} />
        </NavBar>
      </Area>
    </Area>
  </Area>
))
