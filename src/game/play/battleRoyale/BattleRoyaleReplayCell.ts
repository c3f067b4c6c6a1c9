import { ZhuXianPassRecordCell } from '../zhuXian/ZhuXianPassRecordCell'

/** Who beat a level in some special way. */
export class BattleRoyaleReplayCell extends ZhuXianPassRecordCell {}
