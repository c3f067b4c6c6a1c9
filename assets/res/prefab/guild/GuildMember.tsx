/*
 * Puts the member list and the applicants behind two tabs of one popup.
 */
import { Include, prefab } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { GuildMemberView } from '#game/play/guild/GuildMemberView'
import { Area, Popup, TabPages, Tabs } from '#kit'
import GuildApplicants from './GuildApplicants'
import GuildMembers from './GuildMembers'

/**
 * Labels, dot types and pages pair up by position. The undefined holds the first tab's place, so
 * the apply list dot lands on the second tab, next to GuildApplicants.
 */
export default prefab(GuildMemberView, view => (
  <Popup title="协会成员" close={view.btnClose}>
    <Tabs ref={view.tab} labels={['成员', '申请']} width={816} dotTypes={[undefined, [DotType.GuildMemberApplyList]]} />
    <Area width={848} height={1136}>
      <TabPages tab={view.tab} left={0} right={0} top={0} bottom={0}>
        <Include prefab={GuildMembers} />
        <Include prefab={GuildApplicants} />
      </TabPages>
    </Area>
  </Popup>
))
