/*
 * Asks for confirmation before the affairs level goes up, showing the step, what it brings and
 * what it needs.
 */
import { prefab } from '#engine'
import { GuildAffairsLevelUpView } from '#game/play/guild/affairs/GuildAffairsLevelUpView'
import { Button, Frame, Popup, Row, Text } from '#kit'

/**
 * There is no close handler on the popup, so the cancel button is the refusal this layout binds.
 * The arrow between the two numbers is plain decoration.
 */
export default prefab(GuildAffairsLevelUpView, view => (
  <Popup title="内政升级" width={800}>
    <Row gap={24}>
      <Text ref={view.labNow} look="number" />
      <Frame frame="arrow" width={52} height={54} />
      <Text ref={view.labNext} look="number" />
    </Row>
    <Text look="note">会有新的差事找上门</Text>
    <Text ref={view.labNew} width={640} align="center" />
    <Text ref={view.labNeeded} look="note" />
    <Row gap={32}>
      <Button node={view.btnNo} kind="quiet">
        取消
      </Button>
      <Button node={view.btnYes}>升级</Button>
    </Row>
  </Popup>
))
