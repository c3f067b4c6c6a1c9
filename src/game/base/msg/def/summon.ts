/**
 * Names the message ids for hero calls and astrology. MsgModule takes an id as a plain string and
 * reads nothing from its digits. The numbers 7, 2017 and 2018 can therefore share one object, in
 * whatever order.
 */
export const MsgSrvHeroCall = {
  BaseDataReq: '7.1',
  BaseDataRec: '7.2',
  CallReq: '7.3',
  CallRec: '7.4',
  SuperCallBlessedHero: '7.5',
  SuperCallDesiredHeros: '7.7',
  EtliteBuyReq: '7.9',
  EtliteBuyRec: '7.10',
  HeroUpHeroCallReq: '2017.1',
  HeroUpHeroCallRec: '2017.2',
  HeroUpBaseInfoReq: '2017.3',
  HeroUpBaseInfoRec: '2017.4',
  HeroUpProgressGiftReq: '2017.5',
  HeroUpBaseInfoAllRec: '2017.6',
  HeroUpPosterGiftReq: '2017.7',
  HeroUpGiftRec: '2018.3',
  HeroUpGiftGetFreeReq: '2018.2',
  HeroUpGiftBuyReq: '2018.1',
} as const

export const MsgCliHeroCall = {
  Refresh: 'heroCall.refresh',
  RefreshWishList: 'heroCall.refreshWishList',
  RefreshSuperWish: 'heroCall.refreshSuperWish',
  RefreshEliteWish: 'heroCall.refreshEliteWish',
} as const

/**
 * AstrologyUpdateDot is the one entry here without a number pair; its value equals its name.
 */
export const MsgSrvAstrology = {
  AllDataRec: '14.1',
  ADataReq: '14.2',
  ADataRec: '14.3',
  LogReq: '14.4',
  LogRec: '14.5',
  ChooseReq: '14.6',
  LuckyDrawDataReq: '14.7',
  LuckyDrawDataRec: '14.8',
  HunJingHeChengReq: '14.9',
  HunJingHeChengRec: '14.10',
  AstrologyUpdateDot: 'AstrologyUpdateDot',
} as const
