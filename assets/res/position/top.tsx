import { prefab } from '#engine'
import { PositionSetTop } from '#game/play/position/PositionSetTop'
import { Area, Button, Effect, Text } from '#kit'
import { Side, SidesBeam } from './side'

/** The head of the formation window. */
export const top = prefab(PositionSetTop, view => (
  <Area left={0} right={0} top={16} height={152}>
    <SidesBeam />
    <Side
      side={1}
      name={view.leftName}
      sex={view.leftSex}
      cp={view.labCp}
      leaves={view.leftBind}
      button={view.btnLeftBind}
      glow
    />
    <Area node={view.right} left={0} right={0} top={0} bottom={0}>
      <Side
        side={2}
        name={view.rightName}
        sex={view.rightSex}
        cp={view.labEnemyCp}
        leaves={view.rightBind}
        button={view.btnRightBind}
        glow
      />
    </Area>
    <Area node={view.effect} active={false} left={350} bottom={36}>
      <Effect url="ui/common/rays" scale={0.2} />
    </Area>
    <Text node={view.vs} look="title" size={64} top={-8} centerX={0}>
      vs
    </Text>
    <Button node={view.btnCamp} kind="quiet" size="small" width={148} bottom={0} centerX={0}>
      克制
    </Button>
  </Area>
))
