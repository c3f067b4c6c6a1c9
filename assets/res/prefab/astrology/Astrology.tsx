/*
 * Binds the astrology screen: a full-size backdrop, a paged body between the top and bottom bars,
 * and a nav bar whose tabs pick the page. Tabs and pages share view.tab, so the selected index
 * drives which url is shown.
 */
import { BlockInput, prefab, use } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { AstrologyView } from '#game/play/astrology/AstrologyView'
import { Area, Backdrop, barHeights, NavBar, TabPagesAsync, Tabs } from '#kit'

/**
 * Labels, dotTypes and urls line up by index: tab 0 pairs MakeAWish with its dot. The mask comes
 * last and covers the whole area, so once activated it blocks input to everything beneath, the
 * back button included.
 */
export default prefab(AstrologyView, view => (
  <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0}>
    <Backdrop url="img/astrology/sky" />
    <TabPagesAsync
      tab={view.tab}
      urls={['astrology/MakeAWish', 'astrology/Wish']}
      left={0}
      right={0}
      top={barHeights.top}
      bottom={barHeights.bottom}
    />
    <NavBar back={view.close}>
      <Tabs
        ref={view.tab}
        kind="nav"
        labels={['占星', '高级占星']}
        dotTypes={[[DotType.AstrologyMakeAWash], [DotType.AstrologyWash]]}
      />
    </NavBar>
    <Area node={view.mask} active={false} left={0} right={0} top={0} bottom={0} add={[use(BlockInput)]} />
  </Area>
))
