import { prefab } from '#engine'
import { VocationSkillCell } from '#game/play/resonateTree/blessing/VocationSkillCell'
import { Area, Cell } from '#kit'
import { skillCell } from '../hero/skill'

/** A skill that a job's blessing teaches. */
export const jobSkillCell = prefab(VocationSkillCell, view => (
  <Area width={120} height={148}>
    <Cell of={skillCell} ref={view.skill} />
  </Area>
))
