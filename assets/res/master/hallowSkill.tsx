import { prefab } from '#engine'
import { MasterHallowSkillCell } from '#game/play/master/hallow/MasterHallowSkillCell'
import { Area, Frame, Image, Text } from '#kit'

/** One skill of a hallow; its name fits below. */
export const hallowSkill = prefab(MasterHallowSkillCell, view => (
  <Area width={104} height={132}>
    <Frame frame="slot" width={96} height={96} top={0} centerX={0}>
      <Image ref={view.icon} width={76} height={76} />
      <Frame node={view.add} frame="plus" width={48} height={50} />
      <Frame node={view.lock} frame="lock" width={48} height={48} />
      <Frame node={view.chosen} frame="tick" right={-8} bottom={-8} scale={0.7} />
    </Frame>
    <Text ref={view.skillName} look="small" width={104} fit align="center" bottom={0} centerX={0} />
  </Area>
))
