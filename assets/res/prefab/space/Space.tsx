/*
 * Lays out the player's own space by filling the shared PlayerSheet. Rename and area buttons go
 * into its byName and byArea slots, and a row of five entry buttons is passed as children.
 */
import { prefab } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { SpaceView } from '#game/play/space/SpaceView'
import { Button, RoundButton, Row } from '#kit'
import { PlayerSheet } from '../../space/page'

/**
 * Both pencil buttons use the same icon and differ in scale, 0.7 against 0.56. Among the bottom
 * buttons, the decoration one carries a red dot type.
 */
export default prefab(SpaceView, view => (
  <PlayerSheet
    view={view}
    title="个人空间"
    vip={view.nodeVip}
    slides={view.tweenNodes}
    byName={<RoundButton node={view.btnRename} icon="img/icon/itempencil_brown" scale={0.7} />}
    byArea={<RoundButton node={view.btnArea} icon="img/icon/itempencil_brown" scale={0.56} />}
  >
    <Row bottom={24} centerX={0} gap={12}>
      <Button node={view.btnDecorate} size="small" dotTypes={[DotType.DecorateEnter]}>
        形象
      </Button>
      <Button node={view.btnHonour} kind="quiet" size="small">
        勋章
      </Button>
      <Button node={view.btnAtlas} kind="quiet" size="small">
        图鉴
      </Button>
      <Button node={view.btnGiftCode} kind="quiet" size="small">
        兑换码
      </Button>
      <Button node={view.btnSetting} kind="quiet" size="small">
        设置
      </Button>
    </Row>
  </PlayerSheet>
))
