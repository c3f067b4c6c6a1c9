/*
 * Provides the three prefabs for lines of the chat and one for the envelope. Messages of others
 * and one's own come from the same builder, mirrored, while notices have a layout of their own.
 * Spoken lines and notices both put their text through `Words`, which asks for no more than `text`
 * and `links`.
 */
import { type Fields, type LayoutNode, prefab, use } from '#engine'
import { ChatEnvelope } from '#game/play/chat/ChatEnvelope'
import { ChatMsgLink } from '#game/play/chat/ChatMsgLink'
import { ChatNormalMsgCell } from '#game/play/chat/ChatNormalMsgCell'
import { ChatSysMsgCell } from '#game/play/chat/ChatSysMsgCell'
import { Area, Cell, Image, LinkText, type Place, palette, Row, skin, Text } from '#kit'
import { playerHead } from '../player/head'

/** Every message is as wide as the window's field. */
export const MESSAGE_WIDTH = 900

/** Words with links, which lead somewhere. */
const Words = ({
  view,
  ...place
}: Omit<Place, 'children'> & { view: Pick<Fields<ChatNormalMsgCell>, 'text' | 'links'> }): LayoutNode => (
  <LinkText ref={view.text} links={view.links} size={30} width={700} add={[use(ChatMsgLink)]} {...place} />
)

/**
 * `own` is settled when the prefab is made, so each side needs a prefab of its own. The sex
 * picture comes before or after the name depending on the side, which keeps it next to the head in
 * both.
 */
const spoken = (own: boolean) => {
  // Used as a computed key: for an own message `{ [side]: 152 }` becomes `right: 152`, otherwise
  // `left: 152`. One set of distances thus serves both sides.
  const side = own ? 'right' : 'left'
  return prefab(ChatNormalMsgCell, view => (
    <Area width={MESSAGE_WIDTH} height={160} anchorY={1}>
      <Cell of={playerHead} ref={view.head} {...{ [side]: 8 }} top={14} />
      <Row {...{ [side]: 152 }} top={28} gap={8}>
        {!own && <Image ref={view.sex} width={32} height={32} />}
        <Text ref={view.labSender} look="note" />
        {own && <Image ref={view.sex} width={32} height={32} />}
      </Row>
      <Area
        node={view.bubble}
        width={200}
        height={70}
        {...{ [side]: 149 }}
        top={81}
        color={own ? '#ffdca0' : palette.white}
        add={[skin('whiteRound')]}
      >
        <Words view={view} {...{ [side]: 20 }} centerY={0} />
      </Area>
    </Area>
  ))
}

export const otherMessage = spoken(false)
export const ownMessage = spoken(true)

/**
 * The bubble is 900 - 16 = 884 wide. The words start at 116, clear of the tag, and end at 116 +
 * 740 = 856, which leaves 28 at the right.
 */
export const notice = prefab(ChatSysMsgCell, view => (
  <Area width={MESSAGE_WIDTH} height={54} anchorY={1}>
    <Area
      node={view.bubble}
      width={MESSAGE_WIDTH - 16}
      height={54}
      top={0}
      centerX={0}
      color="#f4d7a9"
      add={[skin('whiteRound')]}
    >
      <Row node={view.tag} pad={[2, 16, 4, 16]} left={12} top={8} color="#829c60" add={[skin('whiteRound')]}>
        <Text ref={view.labTag} look="onDark" size={24}>
          系统
        </Text>
      </Row>
      <Words view={view} width={740} left={116} top={8} />
    </Area>
  </Area>
))

/**
 * The title and the kind have `anchorX` 0, so they grow to the right from a shared start.
 */
export const envelope = prefab(ChatEnvelope, view => (
  <Area width={460} height={150}>
    <Image ref={view.frame} width={460} height={150} />
    <Image ref={view.icon} width={84} height={105} anchorX={0} />
    <Text ref={view.labTitle} look="onDark" size={32} anchorX={0} y={22} />
    <Text ref={view.labKind} look="onDark" size={24} anchorX={0} y={-26} />
    <Text node={view.claimed} look="count" size={24} right={32} bottom={28}>
      已领取
    </Text>
  </Area>
))
