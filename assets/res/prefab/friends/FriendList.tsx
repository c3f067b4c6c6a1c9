/*
 * Lays out the friends page: friend count and points at the top, the list in the middle, and
 * delete, management and one-key gift buttons at the bottom. Every friend row holds two sets of
 * buttons, one for daily use and one for parting, and the page's delete button has its own label
 * ref so that FriendsView can reword it.
 */
import { prefab } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { FriendCell } from '#game/play/friend/FriendCell'
import { FriendsView } from '#game/play/friend/FriendsView'
import { Area, Button, Empty, Image, List, ListBox, Purse, RoundButton, Row, skin, Text } from '#kit'
import { PlayerRow } from '../../friends/parts'

/**
 * The parting set starts inactive, so a row opens with gifts and chat; show one set at a time, as
 * both share the row's end. Give, receive and given are separate nodes, with given dimmed to
 * opacity 130. The fixed width follows from the list's insets: on a page 1080 wide, 24 for the box
 * and 24 for the list on both sides leave 984.
 */
const friendRow = prefab(FriendCell, view => (
  <PlayerRow view={view} width={984}>
    <Row node={view.gifts} gap={8}>
      <Button node={view.btnGive} kind="quiet" size="small">
        送礼
      </Button>
      <Button node={view.btnReceive} size="small">
        收礼
      </Button>
      <Button node={view.btnGiven} kind="quiet" size="small" opacity={130}>
        已送
      </Button>
      <Area node={view.btnChat} width={184} height={84} add={[skin('buttonQuiet')]}>
        <Row gap={8} y={4}>
          <Image url="img/icon/itemconversation_cyanS" width={44} height={44} />
          <Text ref={view.labChat} size={28}>
            聊天
          </Text>
        </Row>
      </Area>
    </Row>
    <Row node={view.parting} active={false} gap={8}>
      <Button node={view.btnDelete} kind="danger" size="small">
        删除
      </Button>
      <Button node={view.btnBlack} kind="quiet" size="small">
        黑名单
      </Button>
    </Row>
  </PlayerRow>
))

/** A page of the friends window. */
export default prefab(FriendsView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Row left={32} top={16} gap={12}>
      <Text look="note">好友数量</Text>
      <Text ref={view.labNum} look="number" size={32} />
      <RoundButton face="help" node={view.btnRules} scale={0.7} />
    </Row>
    <Purse icon="img/icon/itemcoffee-mug_pinkS" label={view.labPoints} right={32} top={28} />
    <ListBox flow="free" left={24} right={24} top={112} bottom={296}>
      <List ref={view.list} cell={friendRow} gap={4} left={24} right={24} top={16} bottom={16} />
      <Empty node={view.empty} active={false} centerX={0} centerY={0}>
        什么都没有
      </Empty>
    </ListBox>
    <Row bottom={172} centerX={0} gap={32}>
      <Button node={view.btnDelete} label={view.labDelete} kind="quiet" />
      <Button node={view.btnAdm} kind="quiet" dotTypes={[DotType.FriendAdm]}>
        好友管理
      </Button>
      <Button node={view.btnOneKey} dotTypes={[DotType.FriednSG]}>
        一键收送
      </Button>
    </Row>
  </Area>
))
