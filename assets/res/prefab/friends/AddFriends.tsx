/*
 * Lays out the page for finding new friends: a name search with a refresh button, a list of
 * recommended players and a button that adds them all. Two Empty texts share the list box and
 * start inactive, one for a search without a match and one for having nobody left to recommend, so
 * AddView must switch them on.
 */
import { prefab } from '#engine'
import { AddCell } from '#game/play/friend/AddCell'
import { AddView } from '#game/play/friend/AddView'
import { Area, Button, Empty, Input, List, ListBox, RoundButton, Row, Text } from '#kit'
import { PlayerRow } from '../../friends/parts'

/**
 * Shared by row and list, so that both keep one width.
 */
const WIDTH = 816

/**
 * The add button and the waiting note both start visible here; showing just one of them is up to
 * AddCell.
 */
const playerRow = prefab(AddCell, view => (
  <PlayerRow view={view} width={WIDTH}>
    <Button node={view.btnAdd} size="small">
      添加
    </Button>
    <Text node={view.waiting} look="note">
      等待同意
    </Text>
  </PlayerRow>
))

/** A page of the friend management. */
export default prefab(AddView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Row top={4} centerX={0} gap={16}>
      <Input ref={view.inputName} placeholder="请输入玩家名字" maxLength={14} width={600} />
      <RoundButton face="search" node={view.btnSearch} />
      <RoundButton face="roundQuiet" icon="img/icon/itemcycle_brownS" node={view.btnRefresh} />
    </Row>
    <Text look="heading" left={12} top={124}>
      【推荐好友】
    </Text>
    <Text ref={view.labNum} look="note" right={16} top={130} />
    <ListBox flow="free" left={0} right={0} top={180} bottom={124}>
      <List ref={view.list} cell={playerRow} width={WIDTH} gap={4} top={16} bottom={16} centerX={0} />
      <Empty node={view.notFound} active={false}>
        未搜索到玩家
      </Empty>
      <Empty node={view.empty} active={false}>
        街上的人你都认识了
      </Empty>
    </ListBox>
    <Button node={view.btnAddAll} bottom={4} centerX={0}>
      全部添加
    </Button>
  </Area>
))
