import { features } from '../registry'
import { accRecharge } from './accRecharge'
import { activities } from './activities'
import { announcements } from './announcements'
import { arena } from './arena'
import { astrology } from './astrology'
import { atlas } from './atlas'
import { attempts } from './attempts'
import { badges } from './badges'
import { bag } from './bag'
import { battle } from './battle'
import { battlePass } from './battlePass'
import { boxes } from './boxes'
import { callWelfare } from './callWelfare'
import { cashier } from './cashier'
import { chat } from './chat'
import { city } from './city'
import { classic } from './classic'
import { crests } from './crests'
import { currency } from './currency'
import { dailyResource } from './dailyResource'
import { decorations } from './decorations'
import { displays } from './displays'
import { dungeons } from './dungeons'
import { elementTemple } from './elementTemple'
import { equipment } from './equipment'
import { eventRanks } from './eventRanks'
import { eventShops } from './eventShops'
import { eventTaskList } from './eventTasks'
import { expedition } from './expedition'
import { firstPay } from './firstPay'
import { flashGifts } from './flashGifts'
import { forging } from './forging'
import { formations } from './formations'
import { fortuneCat } from './fortuneCat'
import { fragments } from './fragments'
import { friendGifts } from './friendGifts'
import { friends } from './friends'
import { funds } from './funds'
import { furniture } from './furniture'
import { gm } from './gm'
import { growth } from './growth'
import { guests } from './guests'
import { guildAffairs } from './guildAffairs'
import { guildBoss } from './guildBoss'
import { guildDonations } from './guildDonations'
import { guildMembers } from './guildMembers'
import { guildPackets } from './guildPackets'
import { guildShop } from './guildShop'
import { guilds } from './guilds'
import { hallows } from './hallows'
import { halos } from './halos'
import { heroDiscount } from './heroDiscount'
import { heroes } from './heroes'
import { heroUp } from './heroUp'
import { housing } from './housing'
import { larder } from './larder'
import { leader } from './leader'
import { limits } from './limits'
import { login } from './login'
import { loginWelfare } from './loginWelfare'
import { mail } from './mail'
import { malls } from './malls'
import { manor } from './manor'
import { milestones } from './milestones'
import { monthCards } from './monthCards'
import { monthSign } from './monthSign'
import { notes } from './notes'
import { packs } from './packs'
import { passing } from './passing'
import { platform } from './platform'
import { player } from './player'
import { pointGold } from './pointGold'
import { power } from './power'
import { privateChat } from './privateChat'
import { privileges } from './privileges'
import { profile } from './profile'
import { race } from './race'
import { ranks } from './ranks'
import { recasting } from './recasting'
import { replays } from './replays'
import { road } from './road'
import { sales } from './sales'
import { scores } from './scores'
import { spaces } from './spaces'
import { spices } from './spices'
import { spirits } from './spirits'
import { stars } from './stars'
import { story } from './story'
import { summon } from './summon'
import { supplies } from './supplies'
import { sweetMap } from './sweetMap'
import { talents } from './talents'
import { tasks } from './tasks'
import { teahouse } from './teahouse'
import { timeHouse } from './timeHouse'
import { timeLimit } from './timeLimit'
import { training } from './training'
import { treasures } from './treasures'
import { treeBlessings } from './treeBlessings'
import { treePrayers } from './treePrayers'
import { treeSeats } from './treeSeats'
import { trials } from './trials'
import { upstarGifts } from './upstarGifts'
import { valueStorage } from './valueStorage'
import { vehicles } from './vehicles'
import { vipOffers } from './vipOffers'
import { wearing } from './wearing'
import { workshop } from './workshop'
import { worldBoss } from './worldBoss'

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

export { features }
