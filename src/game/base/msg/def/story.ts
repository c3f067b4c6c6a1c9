/**
 * Names the message ids for the main story, daily copies and the battle royale. ZhuXianData sends
 * three of the client ids from its setters. Requests go out through `sendSrv`, which tells
 * touchGate before it hands the id to Game.net.
 */
export const MsgSrvZhuXian = {
  DataRec: '12.1',
  BattleReq: '12.2',
  BattleResultRec: '12.3',
  AdventureJigsawReq: '12.4',
  AdventureJigsawResp: '12.5',
  AdventureRecvRecallReq: '12.6',
  AdventureRecordReq: '12.7',
  AdventureRecordResp: '12.8',
  AdventureHangReq: '12.9',
  AdventureHangResp: '12.10',
  WatchAdventureHangReq: '12.11',
  WatchAdventureHangResp: '12.12',
  QuickFightReq: '12.13',
  AdventurePassRewardReq: '12.14',
  AdventurePlayTimesResp: '12.15',
  HeroScoreStrategyReq: '12.20',
  HeroScoreStrategyResp: '12.21',
} as const

/**
 * IDChange comes from ZhuXianData only when the stage id differs from the stored one.
 * PassRewardStatusChange and QuickFightTimesChange follow every assignment there, so their
 * handlers must bear being called without a real change.
 */
export const MsgCliZhuXian = {
  IDChange: 'zhuXian.idChange',
  PassRewardStatusChange: 'zhuXian.PassRewardStatusChange',
  QuickFightTimesChange: 'zhuXian.QuickFightTimesChange',
  LabelPlayEnd: 'zhuXian.labelPlayEnd',
  ScenarioStartPlay: 'zhuXian.scenarioStartPlay',
} as const

export const MsgSrvDailyCopy = {
  DailyCopyChallengeReq: '28.1',
  DailyCopyAllSweepingReq: '28.2',
  DailyCopyChallengeRec: '28.3',
  DailyCopyDataReq: '28.4',
  DailyCopyDataRec: '28.5',
  DailyCopyOneDataRec: '28.6',
  DailyCopyOpenNumRec: '28.7',
  DailyCopySpendMarkReq: '28.8',
} as const

/**
 * '2011.1' and '2011.10' are the first and the tenth message of 2011, not the same one.
 */
export const MsgSrvBattleRoyale = {
  AllBattleRoyaleDataResp: '2011.1',
  BattleRoyaleDataResp: '2011.2',
  BattleRoyaleLevelDataResp: '2011.3',
  BattleRoyaleChallengeReq: '2011.4',
  BattleRoyaleChallengeResultResp: '2011.5',
  BattleRoyaleGetRewardReq: '2011.6',
  BattleRoyaleRecordReq: '2011.7',
  BattleRoyaleRecordResp: '2011.8',
  UnlockChapterReq: '2011.9',
  OneKeyGetRwdReq: '2011.10',
} as const

export const MsgCliBattleRoyale = {
  DataUpdate: 'battleRoyale.dataUpdate',
  LevelDataUpdate: 'battleRoyale.levelDataUpdate',
  AllLevelFinishNotice: 'battleRoyale.allLevelFinishNotice',
  ChapterChange: 'battleRoyale.chapterChange',
} as const
