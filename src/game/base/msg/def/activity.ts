/**
 * Names the message ids for activities, the war order and value storage. `as const` keeps each
 * value as its own literal type, which lets an id serve as a key in MsgBodies and MsgHandlers.
 * MsgModule finds handlers by the exact string, so two entries with one value would share their
 * handlers.
 */
export const MsgSrvActivity = {
  ActivityInfoRec: '2012.1',
  ActivityLoginInfoRec: '2013.1',
  ActivityLoginGetReq: '2013.2',
  ActivityTrainRec: '2014.1',
  ActivityTrainBuyReq: '2014.2',
  ActivityTrainScoreGetReq: '2014.3',
  ActivityMonthSignBaseRec: '31.1',
  ActivityMonthSignReq: '31.2',
  ActivityMonthSignExtraReq: '31.4',
  ActivityMonthSignAggregateReq: '31.3',
  TimeLimitBaseRec: '2015.1',
  TimeLimitExchangeReq: '2015.2',
  TimeLimitBuyReq: '2015.3',
  ValueStorageRec: '2019.1',
  ValueStorageRewardReq: '2019.2',
  ValueStorageRewardRec: '2019.3',
  UpstarGiftBuyReq: '2023.1',
  UpstarGiftGetFreeReq: '2023.2',
  UpstarGiftBaseRec: '2023.3',
  UpstarGiftSetChoosenReq: '2023.4',
  NorShopActivityBaseRec: '2016.1',
  NorShopActivityBuyReq: '2016.2',
  NorRankActivityBaseRec: '2024.1',
} as const

export const MsgCliActivityCircle = {
  refreshEnter: 'activityCircle.refreshEnter',
} as const

/**
 * The part behind the dot is a whole number, not a fraction: '2001.1' and '2001.10' are two
 * messages, though as numbers they would be equal.
 */
export const MsgSrvWarOrder = {
  AllWarOrderResp: '2001.1',
  WarOrderReq: '2001.2',
  WarOrderResp: '2001.3',
  WarOrderLevelResp: '2001.10',
  WarOrderBuyExpReq: '2001.11',
  WarOrderGetLevelRwdReq: '2001.12',
  WarOrderBatchGotReq: '2001.13',
  WarOrderGetBoxReq: '2001.14',
  WarOrderMallResp: '2001.20',
  WarOrderMallBuyReq: '2001.21',
} as const

export const MsgCliWarOrder = {
  LevelExpChange: 'warorder.levelExpChange',
  DataUpdate: 'warorder.dataUpdate',
  ShopDataUpdate: 'warorder.shopDataUpdate',
  TokenChange: 'warorder.tokenChange',
  ChangeModel: 'warorder.changeModel',
} as const

export const MsgCliValueStorage = {
  ValueStorageUpdate: 'MsgCliValueStorage.ValueStorageUpdate',
} as const
