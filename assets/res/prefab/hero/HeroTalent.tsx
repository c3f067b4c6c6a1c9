import { prefab } from '#engine'
import { HeroTalentView } from '#game/play/hero/talent/HeroTalentView'
import { Area, Empty } from '#kit'
import { developFoot } from '../../hero/develop'

/** A page of the development screen. */
export default prefab(HeroTalentView, () => (
  <Area left={0} right={0} bottom={0} height={developFoot}>
    <Empty centerX={0} centerY={0}>
      天赋还在发酵，急不来
    </Empty>
  </Area>
))
