/*
 * Joins the three envelope pages, giving, taking and ranking, in one tabbed popup.
 */
import { Include, prefab } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { GuildEnvelopeView } from '#game/play/guild/envelope/GuildEnvelopeView'
import { Area, Popup, TabPages, Tabs } from '#kit'
import EnvelopeGive from './EnvelopeGive'
import EnvelopeRank from './EnvelopeRank'
import EnvelopeTake from './EnvelopeTake'

/**
 * Matched to the tabs by position: the first entry belongs to giving, the second to taking. The
 * ranking tab has no entry and so gets no dot type.
 */
const dots = [[DotType.GuildEnvelopeFuliEnter], [DotType.GuildEnvelopeLingEnter]]

/**
 * The pages must stay in the order of the labels, as nothing else ties them together.
 */
export default prefab(GuildEnvelopeView, view => (
  <Popup title="协会红包" close={view.btnClose}>
    <Tabs ref={view.tab} labels={['发红包', '抢红包', '红包榜']} width={816} dotTypes={dots} />
    <Area width={848} height={880}>
      <TabPages tab={view.tab} left={0} right={0} top={0} bottom={0}>
        <Include prefab={EnvelopeGive} />
        <Include prefab={EnvelopeTake} />
        <Include prefab={EnvelopeRank} />
      </TabPages>
    </Area>
  </Popup>
))
