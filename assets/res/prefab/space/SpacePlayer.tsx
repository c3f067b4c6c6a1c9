/*
 * Lays out another player's details on the shared PlayerSheet, handing it a pressable hero cell
 * and two action buttons.
 */
import { prefab } from '#engine'
import { SpaceHeroCell, SpacePlayerView } from '#game/play/space/SpacePlayerView'
import { Area, Button, ItemSpot, press, Row } from '#kit'
import { PlayerSheet } from '../../space/page'

const hero = prefab(SpaceHeroCell, view => (
  <Area width={112} height={112} add={[press()]}>
    <ItemSpot name="appear" node={view.ctn} size={112} />
  </Area>
))

/**
 * The friend button also binds its label, so the view can replace the default wording.
 */
export default prefab(SpacePlayerView, view => (
  <PlayerSheet view={view} title="玩家详情" hero={hero}>
    <Row bottom={24} centerX={0} gap={40}>
      <Button node={view.btnFriend} label={view.labFriend} kind="quiet">
        加好友
      </Button>
      <Button node={view.btnDuel}>切磋</Button>
    </Row>
  </PlayerSheet>
))
