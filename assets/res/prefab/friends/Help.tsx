/*
 * Lays out the assist page: a banner with the rules on top and three tabbed pages below. The
 * ListBox has no children; it is the common backdrop that the three pages are drawn over, so its
 * edges and those of TabPages should be moved together.
 */
import { Include, prefab } from '#engine'
import { HelpPageView } from '#game/play/friend/help/HelpPageView'
import { Area, Effect, Image, ListBox, Panel, Rich, TabPages, Tabs } from '#kit'
import HelpBorrow from './HelpBorrow'
import HelpHeroes from './HelpHeroes'
import MyHelp from './MyHelp'

/**
 * Joined with br tags into one string, because Rich takes the rules as a single text and reads the
 * colour tags in it.
 */
const rules = [
  '1. 助战食灵需要达到<color=#00BC04>5</color>星。',
  '2. 助战食灵的强度随好友的整体实力调整，与食灵自身的培养无关。',
  '3. 好友可用初始五星及以上的食灵互相助战，每位每周只能借出<color=#00BC04>1</color>次。',
].join('<br/>')

/** A page of the friends window. */
export default prefab(HelpPageView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Panel top={8} centerX={0} width={1032} pad={[14, 16, 24, 16]}>
      <Area width={1000} height={280}>
        <Image url="img/friends/help" width={1000} height={280} />
        <Effect url="10200/ui" x={-150} y={-122} scale={0.34} />
        <Effect url="40070/ui" x={150} y={-122} scale={0.34} scaleX={-0.34} />
      </Area>
      <Rich width={952} size={28}>
        {rules}
      </Rich>
    </Panel>
    <Tabs ref={view.tab} labels={['我的助战', '借用食灵', '可借食灵']} width={960} top={504} centerX={0} />
    <ListBox flow="free" left={24} right={24} top={600} bottom={166} />
    <TabPages tab={view.tab} left={16} right={16} top={608} bottom={170}>
      <Include prefab={MyHelp} />
      <Include prefab={HelpBorrow} />
      <Include prefab={HelpHeroes} />
    </TabPages>
  </Area>
))
