/*
 * Builds the popup of progress rewards: a scrolling list of goals, each with a player head, title,
 * name, time, reward item and claim state. RankPrizeView fills the list and handles the empty
 * notice, while each RankPrizeCell fills one row.
 */
import { prefab } from '#engine'
import { RankPrizeCell } from '#game/play/rank/RankPrizeCell'
import { RankPrizeView } from '#game/play/rank/RankPrizeView'
import { Area, Button, Cell, Column, Empty, ItemSpot, List, ListBox, Popup, palette, skin, Tag, Text } from '#kit'
import { playerHead } from '../../player/head'

/**
 * The popup's 984 less padding of 48 twice gives the 888 box, and insets of 12 on both sides leave
 * 864 for a row.
 */
const ROW = { width: 864, height: 200 }

/**
 * The claim button and the "not reached" and "claimed" texts share the right edge, so the cell has
 * to show one and hide the other two. The title is limited to 380 and set to fit, so a long one
 * does not push the layout wider.
 */
const row = prefab(RankPrizeCell, view => (
  <Area {...ROW} add={[skin('row')]}>
    <Cell of={playerHead} ref={view.playerHead} left={28} centerY={4} />
    <Column left={180} centerY={4} gap={6} cross="start">
      <Text ref={view.labTitle} look="heading" size={30} width={380} fit />
      <Text ref={view.labName} />
      <Text ref={view.labTime} look="note" />
    </Column>
    <Tag node={view.first} color={palette.main} left={8} top={6}>
      首位达成
    </Tag>
    <ItemSpot node={view.rwd} size={120} right={228} centerY={2} />
    <Button node={view.btnGet} size="small" right={24} centerY={0}>
      领取
    </Button>
    <Text node={view.wdc} look="note" right={72} centerY={2}>
      未达成
    </Text>
    <Text node={view.ylq} look="good" right={72} centerY={2}>
      已领取
    </Text>
  </Area>
))

export default prefab(RankPrizeView, view => (
  <Popup title="进度奖励" close={view.btnClose} width={984} pad={[96, 48, 56, 48]}>
    <ListBox flow="free" width={888} height={1200}>
      <List ref={view.list} cell={row} left={12} right={12} top={12} bottom={12} gap={8} pad={[4, 0, 12, 0]} />
      <Empty node={view.noneImg}>什么都没有</Empty>
    </ListBox>
  </Popup>
))
