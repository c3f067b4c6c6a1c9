/*
 * Fills the shared `features` list with one push, and in that way decides which features the
 * server has and in what order they stand. The imports are evaluated before the push runs, so a
 * feature module that read the list while it was loading would not find these entries yet. The
 * order of the imports follows their paths and says nothing about the order of the push, which
 * counts on its own. A new feature therefore needs two edits: an import, and a line at the right
 * place in the push. With the import alone its module would be loaded, but its handlers would
 * never enter the list.
 */
import { features } from '../registry'
import { accRecharge } from './activity/accRecharge'
import { activities } from './activity/activities'
import { callWelfare } from './activity/callWelfare'
import { eventRanks } from './activity/eventRanks'
import { eventShops } from './activity/eventShops'
import { eventTaskList } from './activity/eventTasks'
import { heroUp } from './activity/heroUp'
import { loginWelfare } from './activity/loginWelfare'
import { monthSign } from './activity/monthSign'
import { pointGold } from './activity/pointGold'
import { timeLimit } from './activity/timeLimit'
import { training } from './activity/training'
import { upstarGifts } from './activity/upstarGifts'
import { valueStorage } from './activity/valueStorage'
import { astrology } from './astrology/astrology'
import { badges } from './bag/badges'
import { bag } from './bag/bag'
import { boxes } from './bag/boxes'
import { equipment } from './bag/equipment'
import { fragments } from './bag/fragments'
import { packs } from './bag/packs'
import { passing } from './bag/passing'
import { recasting } from './bag/recasting'
import { sales } from './bag/sales'
import { spices } from './bag/spices'
import { spirits } from './bag/spirits'
import { treasures } from './bag/treasures'
import { workshop } from './bag/workshop'
import { battle } from './battle/battle'
import { expedition } from './battleRoyale/expedition'
import { attempts } from './buyNumToFunction/attempts'
import { chat } from './chat/chat'
import { privateChat } from './chat/privateChat'
import { city } from './city/city'
import { dungeons } from './dailyCopy/dungeons'
import { firstPay } from './dailyRecharge/firstPay'
import { dailyResource } from './dailyResource/dailyResource'
import { flashGifts } from './flashGift/flashGifts'
import { friendGifts } from './friend/friendGifts'
import { friends } from './friend/friends'
import { gm } from './gm/gm'
import { guildAffairs } from './guild/affairs'
import { guildBoss } from './guild/boss'
import { guildDonations } from './guild/donations'
import { guilds } from './guild/guilds'
import { guildMembers } from './guild/members'
import { guildPackets } from './guild/packets'
import { guildShop } from './guild/shop'
import { talents } from './guild/talents'
import { atlas } from './hero/atlas'
import { crests } from './hero/crests'
import { displays } from './hero/displays'
import { growth } from './hero/growth'
import { heroes } from './hero/heroes'
import { stars } from './hero/stars'
import { wearing } from './hero/wearing'
import { guests } from './heroCall/guests'
import { summon } from './heroCall/summon'
import { furniture } from './heroRoom/furniture'
import { housing } from './heroRoom/housing'
import { announcements } from './login/announcements'
import { login } from './login/login'
import { mail } from './mail/mail'
import { forging } from './manor/forging'
import { manor } from './manor/manor'
import { teahouse } from './manor/teahouse'
import { hallows } from './master/hallows'
import { halos } from './master/halos'
import { leader } from './master/leader'
import { road } from './master/road'
import { vehicles } from './master/vehicles'
import { cashier } from './pay/cashier'
import { platform } from './pay/platform'
import { notes } from './player/notes'
import { player } from './player/player'
import { power } from './player/power'
import { formations } from './position/formations'
import { milestones } from './rank/milestones'
import { ranks } from './rank/ranks'
import { treeBlessings } from './resonateTree/treeBlessings'
import { treePrayers } from './resonateTree/treePrayers'
import { treeSeats } from './resonateTree/treeSeats'
import { limits } from './shop/limits'
import { malls } from './shop/malls'
import { decorations } from './space/decorations'
import { profile } from './space/profile'
import { spaces } from './space/spaces'
import { arena } from './sports/arena'
import { classic } from './sports/classic'
import { race } from './sports/race'
import { currency } from './store/currency'
import { fortuneCat } from './store/fortuneCat'
import { funds } from './store/funds'
import { heroDiscount } from './store/heroDiscount'
import { monthCards } from './store/monthCards'
import { privileges } from './store/privileges'
import { supplies } from './store/supplies'
import { vipOffers } from './store/vipOffers'
import { tasks } from './task/tasks'
import { timeHouse } from './timeHouse/timeHouse'
import { replays } from './video/replays'
import { battlePass } from './warorder/battlePass'
import { elementTemple } from './wild/elementTemple'
import { sweetMap } from './wild/findSweetMap'
import { larder } from './wild/larder/larder'
import { trials } from './wild/trial/trials'
import { worldBoss } from './wild/worldBoss'
import { scores } from './zhuXian/scores'
import { story } from './zhuXian/story'

/** What the server can do: a line for each feature. Their parts of a role's data are sent in this order. */
// biome-ignore format: a line for each
features.push(
  login,
  announcements,
  player,
  bag,
  packs,
  passing,
  boxes,
  fragments,
  sales,
  decorations,
  profile,
  spaces,
  attempts,
  limits,
  mail,
  notes,
  friends,
  friendGifts,
  chat,
  privateChat,
  cashier,
  activities,
  eventTaskList,
  eventShops,
  eventRanks,
  ranks,
  milestones,
  heroes,
  growth,
  stars,
  crests,
  guilds,
  guildMembers,
  guildDonations,
  guildAffairs,
  guildShop,
  guildBoss,
  guildPackets,
  talents,
  furniture,
  housing,
  wearing,
  equipment,
  spices,
  treasures,
  spirits,
  workshop,
  badges,
  recasting,
  forging,
  displays,
  leader,
  hallows,
  halos,
  formations,
  treeSeats,
  treeBlessings,
  treePrayers,
  timeHouse,
  vehicles,
  power,
  atlas,
  story,
  summon,
  guests,
  malls,
  currency,
  monthCards,
  vipOffers,
  privileges,
  funds,
  supplies,
  fortuneCat,
  heroDiscount,
  firstPay,
  flashGifts,
  dailyResource,
  scores,
  dungeons,
  sweetMap,
  elementTemple,
  larder,
  trials,
  worldBoss,
  manor,
  teahouse,
  expedition,
  arena,
  classic,
  race,
  astrology,
  monthSign,
  accRecharge,
  timeLimit,
  valueStorage,
  pointGold,
  battlePass,
  callWelfare,
  training,
  loginWelfare,
  heroUp,
  upstarGifts,
  tasks,
  road,
  city,
  battle,
  replays,
  platform,
  gm,
)

/**
 * Hands on the very list that the registry holds, not a copy, so whoever imports it from here or
 * from the registry sees the same entries. The difference is in the timing: a module that imports
 * it from here makes the push above run first, while one that imports the registry alone gets
 * whatever has been pushed by then. A module is evaluated once per process, so importing this from
 * several places does not add the features twice. Code that changes the list changes it for
 * everybody who holds it.
 */
export { features }
