/*
 * Builds the replay hall: two sets of sub tabs, a list of replay cards, a filter that opens as a
 * bubble, and a navigation bar with four tabs. The view owns what is visible; the list box also
 * hands it the `Widget`, so it can change the margins of the list while the screen runs.
 */
import { prefab, use, Widget } from '#engine'
import { VideoFilterCell, VideoView } from '#game/play/video/VideoView'
import { Area, Button, barHeights, Empty, FullList, List, NavBar, Screen, skin, surface, Tabs, Text } from '#kit'
import { replay } from './Replay'

/**
 * The highlight is a child called `select` that starts inactive. The filter list is built with
 * `select`, so keep the child's name when changing this cell.
 */
const filter = prefab(VideoFilterCell, view => (
  <Area width={300} height={72}>
    <Area name="select" active={false} width={300} height={72} add={[skin('rowOn')]} />
    <Text ref={view.labName} y={2} />
  </Area>
))

/** The view places the list from the upper edge of the screen. */
const HEAD = barHeights.top + barHeights.header

/**
 * One place shared by both sets of sub tabs. They would lie on top of each other if shown
 * together, so the view must keep at most one of them visible.
 */
const subTabs = { y: 0, top: 18, centerX: 0, width: 1016 }

/**
 * The area around the list starts at `-HEAD`, which moves its top to the upper edge of the screen;
 * the widget's `top: 375` is therefore counted from there and not from below the header. The
 * filter box reaches 300 past the content at both ends, and the bubble's own `top: 300` cancels
 * that again, so it opens level with the top of the content.
 */
export default prefab(VideoView, view => (
  <Screen title="录像大厅" back={view.btnClose} topBar>
    <Tabs ref={view.subTabs[0]!} {...subTabs} labels={['新食灵集锦', '以弱胜强', '大获全胜', '巅峰对战']} />
    <Tabs ref={view.subTabs[1]!} {...subTabs} labels={['切磋', '资格赛', '王者赛', '段位赛']} />
    <Text node={view.labOwn} look="note" top={32} centerX={0}>
      记录自己前30条PVP挑战记录
    </Text>
    <Text ref={view.labCollected} top={28} centerX={0} />
    <Area left={0} right={0} top={-HEAD} bottom={0}>
      <Area add={[skin('list'), use(Widget, { left: 16, right: 16, top: 375, bottom: 166 }, view.box)]}>
        <List ref={view.list} cell={replay} gap={8} left={16} right={16} top={16} bottom={16} renderMax={1} />
        <Empty node={view.empty} active={false} centerX={0} centerY={0}>
          什么都没有
        </Empty>
      </Area>
    </Area>
    <Button node={view.btnFilter} label={view.labFilter} kind="quiet" size="small" top={-100} right={20}>
      全部
    </Button>
    <Area node={view.filterBox} active={false} left={0} right={0} top={-300} bottom={-300}>
      {surface('bubble', {
        top: 300,
        right: 16,
        pad: 24,
        children: <FullList ref={view.filters} cell={filter} flow="column" gap={4} select />,
      })}
    </Area>
    <NavBar>
      <Tabs ref={view.tab} kind="nav" gap={0} width={1024} labels={['精彩集锦', '玩家对战', '个人记录', '个人收藏']} />
    </NavBar>
  </Screen>
))
