/*
 * Lays out the notice before a championship opens; the start time label is the one text the view
 * fills.
 */
import { prefab } from '#engine'
import { ClassicNoticeView } from '#game/play/sports/classic/ClassicNoticeView'
import { Button, Image, Popup, Text } from '#kit'

export default prefab(ClassicNoticeView, view => (
  <Popup title="开赛预告" width={840}>
    <Image url="img/wild/hub/tournament" width={720} height={288} />
    <Text ref={view.labTime} look="heading" />
    <Text width={680} align="center">
      新一届王者赛就要开锅了。这次先猜输赢、领红包；想亲自上台，先去资格赛打一季。
    </Text>
    <Button node={view.btnOk}>知道了</Button>
  </Popup>
))
