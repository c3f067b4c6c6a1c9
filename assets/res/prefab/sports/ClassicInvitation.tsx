/*
 * Lays out the championship invitation: a picture, two labels filled by the view, fixed text, and
 * one button bound to view.btnGo.
 */
import { prefab } from '#engine'
import { ClassicInvitationView } from '#game/play/sports/classic/ClassicInvitationView'
import { Button, Image, Popup, Text } from '#kit'

export default prefab(ClassicInvitationView, view => (
  <Popup title="王者赛请柬" width={840}>
    <Image url="img/wild/hub/tournament" width={720} height={288} />
    <Text ref={view.labName} look="heading" />
    <Text ref={view.labRank} />
    <Text width={410} align="center">
      明天开赛，席位给你留好了。人不用到，队伍到就行。
    </Text>
    <Button node={view.btnGo}>去看看</Button>
  </Popup>
))
