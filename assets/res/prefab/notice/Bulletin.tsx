/*
 * Shows a bulletin line with clickable links inside a masked strip, beside a megaphone icon.
 */
import { Mask, prefab, use } from '#engine'
import { ChatEmoji } from '#game/play/chat/ChatEmoji'
import { BulletinView } from '#game/play/notice/BulletinView'
import { Area, Image, LinkText, skin } from '#kit'

/**
 * The strip spans -376 to 424 around the centre and the icon ends at -388, so masked text stays
 * clear of it.
 */
export default prefab(BulletinView, view => (
  <Area width={1080} height={56} top={372} centerX={0} add={[skin('toast')]}>
    <Area node={view.strip} width={800} height={56} x={24} add={[use(Mask)]}>
      <LinkText ref={view.text} links={view.links} look="onDark" anchorX={0} add={[use(ChatEmoji)]} />
    </Area>
    <Image url="img/icon/itemmegaphone_goldS" width={48} height={48} x={-412} />
  </Area>
))
