/*
 * Builds the overview of rankings: three category tabs above a list of large cards, each showing
 * one ranking with its title, name and value. RankView fills the list and each RankCell fills a
 * card. The tabs carry one red dot type each, matched by position, and a card has its own dot
 * node.
 */
import { prefab } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { RankCell } from '#game/play/rank/RankCell'
import { RankView } from '#game/play/rank/RankView'
import { Cell, Image, List, ListRow, press, RedDot, Screen, Tabs, Text } from '#kit'
import { guildFlag } from '../../guild/flag'
import { playerHead } from '../../player/head'

const CARD = { width: 1000, height: 256 }

/**
 * The player head and the guild flag occupy nearly the same place at the right edge, so a card
 * should show one of them. Text starts at 248, which is 40 past the picture's right edge at 40 +
 * 168 = 208. The card is 1000 wide, what a 1080 screen leaves after the list's insets of 40.
 */
const card = prefab(RankCell, view => (
  <ListRow {...CARD} frame="panel" add={[press(undefined, 1.03, 'none')]}>
    <Image ref={view.pic} width={168} height={168} left={40} centerY={4} />
    <Text ref={view.labTitle} look="heading" size={42} left={248} top={48} />
    <Text ref={view.labName} look="body" left={248} top={120} />
    <Text ref={view.labValue} look="number" size={32} left={248} top={168} />
    <Cell of={playerHead} ref={view.playerHead} right={72} centerY={4} scale={1.2} />
    <Cell of={guildFlag} ref={view.flag} right={64} centerY={4} scale={0.8} />
    <RedDot node={view.hongdian} right={4} top={2} />
  </ListRow>
))

export default prefab(RankView, view => (
  <Screen title="排行" back={view.btnClose} topBar>
    <Tabs
      ref={view.tab}
      labels={['探索', '社交', '竞技']}
      dotTypes={[[DotType.RankType1], [DotType.RankType2], [DotType.RankType3]]}
      tabWidth={300}
      top={16}
      centerX={0}
    />
    <List ref={view.list} cell={card} left={40} right={40} top={120} bottom={16} gap={16} pad={[8, 0, 16, 0]} />
  </Screen>
))
