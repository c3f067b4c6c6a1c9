/**
 * Names the message ids around fights, line-ups and shared videos. The number pairs belong to
 * traffic with the server, the worded ids to events inside the client, and MsgModule keeps the
 * handlers of both kinds in one map. An id is compared as a whole, so '10.11' and '10.111' never
 * meet although they begin alike.
 */
export const MsgSrvBattle = {
  PositionReq: '10.11',
  PositionRec: '10.12',
  PositionUpdateReq: '10.13',
  PositionUpdateRec: '10.14',
  PositionOffOneHeroReq: '10.21',
  PositionOffOneHeroRec: '10.22',
  PlayRec: '10.102',
  VideoReq: '10.111',
  VideoRec: '10.112',
  BattleReportReq: '10.121',
  BattleReportRec: '10.122',
  TestBattleReq: '10.1001',
  ResultReq: '10.201',
  SetWatchReq: '10.301',
  CalcEnemyCpReq: '10.401',
  CalcEnemyCpRec: '10.402',
  SetPlayRateReq: '13.11',
  SetPalyRateRec: '13.12',
} as const

/**
 * Spelling and case are part of an id: 'battle.roundChange' and 'battle.RoundChange' would have
 * separate handler lists, so senders and handlers should both go by the name here.
 */
export const MsgCliBattle = {
  PositionSetChange: 'battle.positionSetChange',
  playRateChange: 'battle.playRateChange',
  BattleEnd: 'battle.battleEnd',
  OnBattleOpen: 'battle.onBattleOpen',
  OnBattleClose: 'battle.onBattleClose',
  CloseByFunc: 'battle.closeByFunc',
  ShowVideoStatistics: 'battle.showVideoStatistics',
  watchVideo: 'battle.watchVideo',
  HttpVideoRec: 'battle.HttpVideoRec',
  HttpStatisticsRec: 'battle.HttpStatisticsRec',
  RoundChange: 'battle.roundChange',
  WorldBossHPChange: 'battle.WorldBossHPChange',
  GuildBossHPChange: 'battle.guildBossHPChange',
} as const

export const MsgCliBattleTest = {
  Open: 'battleTest.open',
} as const

export const MsgCliPosition = {
  PositionDataInit: 'position.positionDataInit',
  SettingOpen: 'position.settingopen',
  MatrixOpen: 'position.matrixopen',
  ChangeMatrix: 'position.changematrix',
  SettingChanged: 'position.settingchanged',
  GroupExchangeSave: 'position.groupExchangeSave',
  GroupExchange: 'position.groupExchange',
  OffHero: 'position.offHero',
  ChangeVehicle: 'position.changeVehicle',
  ChangeHallow: 'position.changeHallow',
  ChangeHalo: 'position.changeHalo',
} as const

/**
 * Keep these as text: '900.1' and '900.10', or '900.2' and '900.20', would fall together as
 * numbers.
 */
export const MsgSrvVideo = {
  GroupDataReq: '900.1',
  GroupDataRes: '900.2',
  AdmireReq: '900.6',
  AdmireRes: '900.7',
  AdmireUpdateRes: '900.8',
  CancelCollectReq: '900.9',
  CancelCollectRes: '900.10',
  CollectReq: '900.11',
  CollectRes: '900.12',
  PlayReq: '900.13',
  PlayRes: '900.14',
  ShareReq: '900.15',
  ShareRes: '900.16',
  HeroReq: '900.19',
  HeroRes: '900.20',
} as const
