/*
 * Extends the shared star page with a second title, a selectable row of heroes and tabs for six
 * camps. The view class links the chosen camp and hero to the content.
 */
import { prefab } from '#engine'
import { campDots } from '#game/play/activity/upstarGift/ActCUpstarGiftMan'
import { ActCUpstarGiftHeroCell, ActCUpstarGiftView } from '#game/play/activity/upstarGift/ActCUpstarGiftView'
import { Area, Image, List, press, RedDot, skin, Tabs, Text } from '#kit'
import { StarPage } from '../../../activity/stars'

const hero = prefab(ActCUpstarGiftHeroCell, view => (
  <Area width={140} height={170} add={[press()]}>
    <Area node={view.light} width={140} height={170} add={[skin('rowOn')]} />
    <Image ref={view.head} round width={108} height={108} y={18} />
    <Text ref={view.labName} look="count" size={24} width={130} fit align="center" bottom={10} centerX={0} />
    <RedDot node={view.dot} right={4} top={2} />
  </Area>
))

/**
 * The order must match campDots, because label and dot are paired by index.
 */
const camps = ['水系升星', '火系升星', '木系升星', '土系升星', '光系升星', '暗系升星']

/**
 * Six tabs and five gaps of 6 take 6 * 166 + 5 * 6 = 1026, which leaves 27 on either side of a
 * 1080 wide page.
 */
export default prefab(ActCUpstarGiftView, view => (
  <StarPage view={view} title="升星礼包" top={840}>
    <Text ref={view.titles[1]!} look="title" size={48} left={44} top={340} />
    <List
      ref={view.heroes}
      cell={hero}
      select
      horizontal
      left={32}
      width={620}
      top={460}
      height={180}
      gap={8}
      pad={[4, 0]}
    />
    <Tabs
      ref={view.tab}
      labels={camps}
      dotTypes={campDots.map(dot => [dot])}
      tabWidth={166}
      gap={6}
      top={736}
      left={27}
    />
  </StarPage>
))
