/*
 * Builds the chat window: a row of channels, a frame where public messages and the private box
 * share one space, a panel of things to insert, and the input row. Channels, Messages, Private and
 * LinkPanel follow one pattern: they make handles for their inner elements, pass them to a game
 * component through `use`, and return that component through `ref`. Messages serves both the
 * public panel and the private box, so a change to it shows in both.
 */
import {
  type EditBox,
  type Label,
  type LayoutNode,
  local,
  Mask,
  type Node,
  prefab,
  ScrollView,
  type Sink,
  type Source,
  use,
} from '#engine'
import { Tab } from '#game/base/ui/comp/Tab'
import type { TabCell } from '#game/base/ui/comp/TabCell'
import { ChatChannelTabCell } from '#game/play/chat/ChatChannelTabCell'
import { ChatGridCell } from '#game/play/chat/ChatGridCell'
import { ChatHeadCell } from '#game/play/chat/ChatHeadCell'
import { ChatInput } from '#game/play/chat/ChatInput'
import { ChatLinkPanel } from '#game/play/chat/ChatLinkPanel'
import { ChatView } from '#game/play/chat/ChatView'
import { MessageArea } from '#game/play/chat/MessageArea'
import { PrivateBox } from '#game/play/chat/PrivateBox'
import {
  Area,
  Button,
  Cell,
  Empty,
  Frame,
  Image,
  Input,
  ItemSpot,
  List,
  ListBox,
  ListRow,
  Panel,
  type Place,
  Popup,
  press,
  RoundButton,
  Row,
  skin,
  Tabs,
  Text,
} from '#kit'
import { envelope, MESSAGE_WIDTH, notice, otherMessage, ownMessage } from '../../chat/messages'
import { playerHead } from '../../player/head'

/**
 * The 32 is the inset of 16 on either side of the message areas, which leaves them exactly
 * MESSAGE_WIDTH. The popup's pads allow 1040 - 108 = 932 at most.
 */
const WIDTH = MESSAGE_WIDTH + 32
const CHANNELS = 7
/**
 * The six gaps of 8 are taken off before dividing, so seven tabs fill the row exactly; a WIDTH of
 * 748 would give (748 - 48) / 7 = 100.
 */
const TAB = { width: (WIDTH - (CHANNELS - 1) * 8) / CHANNELS, height: 76 }

/** How much wasn't read. */
const Unread = ({ node, label }: { node: Sink<Node>; label: Sink<Label> }): LayoutNode => (
  <Frame node={node} frame="redDot" active={false} width={46} height={48} right={-8} top={-10}>
    <Text ref={label} look="onDark" size={22} width={36} fit align="center" y={3} />
  </Frame>
)

/**
 * The plate for the chosen tab covers the plain skin but lies under the lock, the name and the
 * badge. It starts hidden, as the badge does, while the lock starts visible.
 */
const channelTab = prefab(ChatChannelTabCell, view => (
  <Area {...TAB} add={[skin('tabOff')]}>
    <Area node={view.chosen} active={false} left={0} right={0} top={0} bottom={0} add={[skin('tabOn')]} />
    <Frame node={view.lock} frame="lock" width={32} height={36} left={8} centerY={2} />
    <Text ref={view.labName} size={30} y={2} />
    <Unread node={view.badge} label={view.labNum} />
  </Area>
))

function Channels({ ref }: { ref: Sink<Tab> }): LayoutNode {
  // One handle for each tab, in the order of the row. Tab is typed for the general TabCell, hence
  // the cast where they are passed on.
  const cells = Array.from({ length: CHANNELS }, () => local<ChatChannelTabCell>())
  return (
    <Row gap={8} width={WIDTH} align="between" add={[use(Tab, { cells: cells as Source<TabCell>[] }, ref)]}>
      {cells.map(cell => (
        <Cell of={channelTab} ref={cell} />
      ))}
    </Row>
  )
}

/**
 * `children` is left out of the props because the content is supplied here. The mask clips
 * whatever scrolls past the area, and the content is anchored at its bottom edge, so added height
 * extends it upwards.
 */
function Messages({ ref, ...place }: Omit<Place, 'children'> & { ref: Sink<MessageArea> }): LayoutNode {
  const empty = local<Node>()
  // The keys are MessageArea's field names, giving it one prefab for others' messages, one for the
  // player's own, one for notices and one for envelopes.
  const cells = { msgCell: otherMessage, selfMsgCell: ownMessage, sysMsgCell: notice, envelope }
  return (
    <Area
      {...place}
      add={[
        use(ScrollView, { vertical: true, horizontal: false }),
        use(Mask),
        use(MessageArea, { ...cells, empty }, ref),
      ]}
    >
      <Area name="content" width={MESSAGE_WIDTH} anchorY={0} />
      <Empty node={empty} active={false}>
        这里静悄悄的，只听见汤在滚
      </Empty>
    </Area>
  )
}

/**
 * The plus is declared last and lies over the head, so one cell can serve as a person or as the
 * place to add one; it starts visible. The unread badge shares the corner with the close sign and,
 * coming later, covers it when both are shown.
 */
const headCell = prefab(ChatHeadCell, view => (
  <Area width={140} height={176}>
    <Area node={view.highlight} left={0} right={0} top={0} bottom={0} add={[skin('rowOn')]} />
    <Cell of={playerHead} ref={view.head} scale={0.82} top={2} centerX={0} />
    <Text ref={view.labName} look="note" width={116} fit align="center" bottom={14} centerX={0} />
    <Frame
      node={view.btnClose}
      frame="close"
      width={46}
      height={48}
      right={-2}
      top={-2}
      add={[press(undefined, 1.12, 'btn_close')]}
    />
    <Unread node={view.badge} label={view.labNum} />
    <Frame node={view.add} frame="plus" width={92} height={96} />
  </Area>
))

/**
 * Height of the list of heads, and also where the lines and the messages below it start, so they
 * move together. It is a cell's 176 with a pad of 8 above and below.
 */
const HEADS = 192
/**
 * The caller's props are spread last and can replace the defaults. No width is set: the two lines
 * are anchored at opposite ends, so each grows from its own side towards the other.
 */
const Line = (place: Place): LayoutNode => (
  <Area top={HEADS} height={4} color="#d9b07c" {...place} add={[skin('white')]} />
)

/**
 * Fills the same frame as the public messages and starts inactive, so the window opens without it.
 * Its messages begin at 192 + 8 = 200, just under the lines.
 */
const Private = ({ ref }: { ref: Sink<PrivateBox> }): LayoutNode => {
  // The list's type is read from PrivateBox's own field, so it follows a change made there.
  const [headList, line1, line2, privatePanel] = [
    local<PrivateBox['headList']>(),
    local<Node>(),
    local<Node>(),
    local<MessageArea>(),
  ]
  return (
    <Area
      left={0}
      right={0}
      top={0}
      bottom={0}
      active={false}
      add={[use(PrivateBox, { headList, line1, line2, privatePanel }, ref)]}
    >
      <List ref={headList} cell={headCell} horizontal gap={4} pad={[8, 8]} top={0} left={8} right={8} height={HEADS} />
      <Line node={line1} anchorX={0} left={8} />
      <Line node={line2} anchorX={1} right={8} />
      <Messages ref={privatePanel} left={16} right={16} top={HEADS + 8} bottom={12} />
    </Area>
  )
}

/**
 * An item and an emoji share one spot, which lets the same cell serve all the tabs of the link
 * panel; the cell decides which is filled.
 */
const gridCell = prefab(ChatGridCell, view => (
  <ListRow width={132} height={132}>
    <ItemSpot node={view.ctn} size={124} />
    <Image ref={view.emoji} width={120} height={120} />
  </ListRow>
))

/**
 * The outer Area has no height, so the panel takes no room for itself and, held by its bottom
 * edge, rises over the messages. The huge chatLinkBg comes before the panel and lies behind it,
 * yet over the messages declared earlier. The input row is declared later and stays above both.
 * The background and the panel start hidden.
 */
const LinkPanel = ({ ref }: { ref: Sink<ChatLinkPanel> }): LayoutNode => {
  const [emojiTab, chatLinkList, chatLinkBg] = [local<Tab>(), local<ChatLinkPanel['chatLinkList']>(), local<Node>()]
  return (
    <Area width={WIDTH} height={0}>
      <Area node={chatLinkBg} active={false} width={2160} height={4800} />
      <Panel
        active={false}
        width={WIDTH}
        bottom={8}
        add={[use(ChatLinkPanel, { emojiTab, chatLinkList, chatLinkBg }, ref)]}
      >
        <Tabs ref={emojiTab} labels={['表情', '道具', '装备']} width={WIDTH - 56} />
        <ListBox>
          <List ref={chatLinkList} cell={gridCell} gap={8} width={WIDTH - 96} height={416} />
        </ListBox>
      </Panel>
    </Area>
  )
}

/**
 * Made once as the module loads, unlike the handles inside the functions above. ChatInput gets the
 * same two that the field and the label fill below.
 */
const [inputFrame, cdLabel] = [local<EditBox>(), local<Label>()]

/**
 * ChatInput sits on the Area around the field, not on the field itself. The cooldown label is
 * declared after the field, so it lies over it once it is switched on; until then it is inactive.
 */
export default prefab(ChatView, view => (
  <Popup title="聊天" close={view.btnClose} width={1040} pad={[92, 54, 44, 54]} gap={16}>
    <Channels ref={view.channelTab} />
    <ListBox flow="free" width={WIDTH} height={1180}>
      <Messages ref={view.publicPanel} left={16} right={16} top={12} bottom={12} />
      <Private ref={view.box} />
    </ListBox>
    <Text look="note">长按头像可快捷@人</Text>
    <LinkPanel ref={view.linkPanel} />
    <Area width={WIDTH} height={96}>
      <Row node={view.inputPanel} width={WIDTH} gap={12}>
        <RoundButton face="roundQuiet" icon="img/chat/emoji/atlas/1" node={view.btnExtend} />
        <Area width={612} height={84} add={[use(ChatInput, { inputFrame, cdLabel }, view.input)]}>
          <Input ref={inputFrame} placeholder="说点什么吧" maxLength={60} width={612} height={84} />
          <Text ref={cdLabel} look="note" active={false} />
        </Area>
        <Button node={view.btnSend} size="small" width={204}>
          发送
        </Button>
      </Row>
    </Area>
  </Popup>
))
