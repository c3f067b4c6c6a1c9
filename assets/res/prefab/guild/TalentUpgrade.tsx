/*
 * Leaves the whole layout to LitSkill, binding its title to this view.
 */
import { prefab } from '#engine'
import { TalentUpgradeView } from '#game/play/guild/talent/TalentUpgradeView'
import { LitSkill } from '../../hero/litSkill'

export default prefab(TalentUpgradeView, view => <LitSkill view={view} title={view.labTitle} />)
