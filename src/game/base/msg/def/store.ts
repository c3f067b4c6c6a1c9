/**
 * Names the message ids for VIP, funds, shops, gifts and daily offers. They are grouped by use
 * rather than by number, so one object may span several numbers before the dot, as this one does
 * with 34, 2000, 30, 2021 and 2020. To find the entry for an id, search for the whole string with
 * its quotes, since '34.1' also begins '34.11' and '34.15'.
 */
export const MsgSrvStore = {
  VipDataRec: '34.20',
  ReceiveVipDailyRewardReq: '34.21',
  BuyVipPriviegeGiftReq: '34.22',
  ActivityClose: '2000.1',
  FirstPayInfoRec: '2000.2',
  FirstPayGetRawardReq: '2000.3',
  DisposableFundRec: '34.1',
  DisposableFundGotAwardReq: '34.2',
  DisposableFundGotAdvanceAwardReq: '34.3',
  DisposableFundGotAdvanceAwardAllReq: '34.13',
  CirculationFundRec: '34.4',
  CirculationFundGotAwardReq: '34.5',
  CirculationFundGotAwardAllReq: '34.14',
  DisposableFundGotAwardRec: '34.15',
  SpreeInfoRec: '34.8',
  SpreeBuyReq: '34.9',
  StoreInfoRec: '34.6',
  StoreBuReq: '34.7',
  MonthInfoRec: '34.11',
  MonthAwardReq: '34.12',
  privilegeReq: '30.1',
  privilegeRec: '30.2',
  CoincatBaseInfoReq: '2021.1',
  CoincatBaseInfoRec: '2021.2',
  CoincatReq: '2021.3',
  CoincatProgressReq: '2021.4',
  CoincatRecordReq: '2021.5',
  CoincatRecordRec: '2021.6',
  CoincatResultRec: '2021.7',
  HeroCheapReq: '2020.1',
  HeroCheapRec: '2020.2',
  HeroCheapSetHero: '2020.3',
  HeroCheapGetFree: '2020.4',
} as const

/**
 * `sendCli` runs the handlers before it returns, so new data must be stored before one of these is
 * sent, or the handlers read the old values.
 */
export const MsgCliStore = {
  RefreshVip: 'store.refreshVip',
  RefreshFirstPay: 'store.refreshFirstPay',
  RefreshDisposableFund: 'store.refreshDisposableFund',
  RefreshCirculationFund: 'store.refreshCirculationFund',
  RefreshGlass: 'store.refreshGlass',
  RefreshSpree: 'store.refreshSpree',
  RefreshMonth: 'store.refreshMonth',
} as const

export const MsgSrvShop = {
  ShopDataRec: '9.1',
  ShopRefReq: '9.2',
  ShopRefRec: '9.3',
  ShopRwfPur: '9.4',
} as const

export const MsgCliShop = {
  switch: 'shop.switch',
  tabChange: 'shop.tabChange',
  updateShop: 'shop.updateShop',
} as const

export const MsgSrvBuy = {
  butNumToFinctionReq: '1000.1',
  butNumToFinctionRec: '1000.2',
} as const

export const MsgSrvFlashGift = {
  FlashGiftInfoRec: '39.1',
  FlashGiftAddRec: '39.2',
  FlashGiftBuyReq: '39.3',
} as const

export const MsgSrvDailyResource = {
  DailyResourceDataReq: '2022.1',
  DailyResourceDataResp: '2022.2',
  DailyResourceExchangeReq: '2022.3',
  DailyResourceBuyReq: '2022.4',
} as const

export const MsgSrvDailyRecharge = {
  DailyRechargeInfoRes: '2025.1',
  DailyRechargeGetReq: '2025.2',
} as const

/**
 * Unless MsgBodies declares a body for one of these, `sendCli` accepts nothing but null beside the
 * id.
 */
export const MsgCliDailyRecharge = {
  Update: 'dailyRecharge.update',
  Close: 'dailyRecharge.close',
} as const
