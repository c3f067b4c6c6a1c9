/** Every red dot. An id stands for one place in the game, whatever lights it there. */
export const DotType = {
  // City
  Main: 1010001,
  YangchengTab: 1010002,

  // Bag
  BagEnter: 1020001,
  BagPropTab: 1020002,
  BagFragTab: 1020003,

  // Heroes
  HeroEnter: 1031001,
  HeroBagTab: 1031002,
  HeroTujianTab: 1031003,
  HeroYokeEnter: 1031004,

  // Guild
  GuildEnter: 1040001,
  GuildMemberEnter: 1041001,
  GuildMemberApplyList: 1041002,
  GuildBossEnter: 1042001,
  GuildEnvelopeEnter: 1043001,
  GuildEnvelopeLingEnter: 1043002,
  GuildEnvelopeFuliEnter: 1043003,
  GuildEnvelopeCityEnter: 1043004,
  GuildTalent: 1040003,

  // Mail
  MailEnter: 1050001,

  // Friends
  FriendEnter: 1060001,
  FriendAdm: 10610001,
  friendApply: 10610002,
  FriednSG: 10610003,

  // Chat
  ChatEnter: 1070001,

  // Wild modes
  WildEnter: 1080001,
  WildLarder: 1081001,
  WildLarderReward: 1081101,
  WildFindSweetMap: 1082001,
  WildFindSweetMapSweep: 1082101,
  WildFindSweetMapMaking: 1082102,
  WildFindSweetMapCheckpoint: 1082201,
  WildFindSweetMapLayer: 1082301,
  WildWorldBoss: 1083001,
  WildTrial: 1084001,
  WildTrialOne: 1084101,
  WildTrialAll: 1084201,
  WildTrialReward: 1084211,

  // Astrology
  Astrology: 1090001,
  AstrologyMakeAWash: 1091001,
  AstrologyWash: 1092001,

  // Rankings
  RankEnter: 1100001,
  RankType1: 1102001,
  RankType1Tower0: 1102020,
  RankType1Tower1: 1102021,
  RankType1Tower2: 1102022,
  RankType1Tower3: 1102023,
  RankType1Tower4: 1102024,
  RankType1Tower5: 1102025,
  RankType1Tower6: 1102026,
  RankType2: 1103001,
  RankType2Cp0: 1103010,
  RankType2Cp1: 1103011,
  RankType2Cp2: 1103012,
  RankType2Cp3: 1103013,
  RankType2Cp4: 1103014,
  RankType2Cp5: 1103015,
  RankType2Cp6: 1103016,
  RankType3: 1104001,

  // Leader settings
  ENTER_VEHICLE: 1201001,
  ENTER_AURA: 1201002,
  ENTER_ARTIFACT: 1201003,
  SETTING_GROUP1: 1202001,
  SETTING_GROUP2: 1202002,
  SETTING_GROUP3: 1202003,

  // Tasks
  TaskEnter: 1301001,
  TaskDaily: 1301002,
  TaskWeek: 1301003,
  TaskChengjiu: 1301004,

  // Hero recycling
  TimeHouse_Enter: 1401001,
  TimeHouse_Tab_Awaken: 1401003,
  TimeHouse_Tab_Exile: 1401004,
  TimeHouse_OnClick: 1401002,
  TimeHouse_Camp1: 1402001,
  TimeHouse_Camp2: 1402002,
  TimeHouse_Camp3: 1402003,
  TimeHouse_Camp4: 1402004,
  TimeHouse_Camp5: 1402005,
  TimeHouse_Camp6: 1402006,

  // World tree
  Tree_Enter: 1501001,
  Tree_Tab: 1501002,
  Tree_Tab_Blessing: 1502002,
  Tree_Tab_main: 1502003,
  Tree_Tab_Job1: 1503001,
  Tree_Tab_Job2: 1503002,
  Tree_Tab_Job3: 1503003,
  Tree_Tab_Job4: 1503004,
  Tree_Tab_Job5: 1503005,
  Tree_Tab_Job6: 1503006,

  // Manor
  ManorEnter: 1601001,
  ManorHallEnter: 1602001,
  ManorTeahouseEnter: 1603001,
  ManorTeahouseAllReceive: 1603101,
  ManorInstituteEnter: 1604001,
  ManorInstituteBadgeEnter: 1604101,
  ManorLoungeEnter: 1605001,
  ManorWarehouseEnter: 1606001,

  // Arena
  Sports_Enter: 1701001,
  Sprots_PointEnter: 1702001,
  Sprots_Classic: 1703001,
  Sprots_Classic_Tab: 1703002,
  Sprots_Classic_Task: 1703003,
  Sprots_Classic_Task2: 1703004,
  Sprots_Stage_Enter: 1704001,
  Sprots_Stage_Tab: 1704002,

  // Store
  StoreVipEnter: 1801001,
  StoreFundEnter: 1801002,
  StoreSpreeEnter: 1801003,
  StoreMonthEnter: 1801004,
  StoreCoincatEnter: 1801005,
  StoreFirstPayTab1: 1802001,
  StoreFirstPayTab2: 1802002,
  StoreHeroCheapEnter: 1803001,

  // Summoning
  HeroCallEnter: 1901001,
  HeroCallFriendEnter: 1901002,
  HeroCallHeroUpEnter: 1902001,
  HeroCallHeroUpExEnter: 1902002,

  // Daily dungeons
  DailyCopyEnter: 2001001,

  // Leader
  MasterEnter: 2101001,
  MasterAttrEnter: 2101011,
  MasterLuEnter: 2101012,
  HallowEnter: 1300001,
  HallowSkillEnter: 1300002,
  HaloEnter: 1400001,

  // Replays
  VideoEnter: 2201001,

  // Main story
  ZhuxianPassRwd: 1000001,
  ZhuxianFast: 1000002,

  // Player space
  SpaceEnter: 10100001,
  DecorateEnter: 10100011,
  HeadEnter: 10100021,
  FrameEnter: 10100022,
  AvatarEnter: 10100023,
  TitleEnter: 10100024,

  // Battle pass
  WarorderEnter: 100000001,
  WarorderBase: 100000002,
  WarorderTaskDaily: 100000003,
  WarorderTaskWeek: 100000004,
  WarorderShop: 100000005,

  // Activities
  CallWelfareEnter: 11001000,
  LoginWelfareEnter: 11002000,
  TrainWelfareEnter: 11003000,
  MonthSignEnter: 12001000,
  TimeLimitMainEnter: 12002000,
  TimeLimitShopEnter: 12002100,
  AccRechargeEnter: 12003000,
  HeroUpPosterEnter: 12004000,
  HeroUpLimitShopEnter: 12004100,
  HeroUpStarGiftEnter: 12004200,
  HeroUpPosterExEnter: 12005000,
  HeroUpLimitShopExEnter: 12005100,
  HeroUpStarGiftExEnter: 12005200,
  ValueStorage: 12005300,
  PointGoldEnter: 12005400,

  // Chapter event
  BattleRoyaleEnter: 110000001,

  // Up-star gifts
  UpstarGiftWaterEnter: 12011000,
  UpstarGiftFireEnter: 12012000,
  UpstarGiftWoodEnter: 12013000,
  UpstarGiftSoilEnter: 12014000,
  UpstarGiftLightEnter: 12015000,
  UpstarGiftDarkEnter: 12016000,

  // Recharge offers and temples
  DailyRecharge: 2300001,
  ElementTempled: 101,
  DailyResourceEnter: 6008001,
} as const
