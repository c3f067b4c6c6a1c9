import { prefab } from '#engine'
import { HeroUpStarView } from '#game/play/hero/upStar/HeroUpStarView'
import { Area, Empty } from '#kit'
import { developFoot } from '../../hero/develop'

/** A page of the development screen. */
export default prefab(HeroUpStarView, () => (
  <Area left={0} right={0} bottom={0} height={developFoot}>
    <Empty centerX={0} centerY={0}>
      升星炉正在预热，先去升几级吧
    </Empty>
  </Area>
))
