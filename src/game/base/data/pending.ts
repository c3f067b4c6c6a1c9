import { TplType } from '#game/base/tpl/TplType'
import type { Handler } from '#game/base/util/Handler'
import type { Attr, AttrDic } from '#game/base/util/tool/AttrTool'
import { Game } from '#game/Game'

/**
 * State of features that aren't built yet. Each stand-in answers what a player without that feature has.
 * Building a feature puts its class into its own folder beside this file and removes it here.
 */

export class FriendData {}

export class MailData {}

export class ChatData {}

export class ResonateTreeData {
  getTreeLv(): number {
    return 0
  }

  getBlessingAttr(_job: number): AttrDic {
    return {}
  }

  getSkill(_job: number): number[] {
    return []
  }

  getMainLvMax(): number {
    return 0
  }

  getJobLvMax(): number {
    return 0
  }
}

export class HeroCallData {}

export class TujianData {
  /** Whether the player ever had the character. */
  isGotProtoIdHero(protoId: number): boolean {
    return Game.data.bag.hero.list.some(({ tpl }) => tpl.protoId === protoId)
  }
}

export interface FamilyCrest {
  type: number
  level: number
  times: number
}

export class FamilyCrestData {
  data: { list?: FamilyCrest[] } = {}

  getItemByType(_type: number): FamilyCrest | undefined {
    return undefined
  }

  getFamilyCrestAllAtt(_camp: number): Attr[] {
    return []
  }
}

export class HeroRoomData {}

export class SportsData {
  Point: { data: { seasonChallengeTimes: number; rank?: number } } = { data: { seasonChallengeTimes: 0 } }
  /** The division race and the elite tournament, once they are known. */
  SportStage?: { starChange(by: number): void }
  Classic?: { IsTween: boolean; GetSeasonTime(): { matchTime: number }; openGuessTips(): void }
}

export class TimeHouseData {}

export class DailyCopyData {}

export class WildLarderData {
  /** The floor table of a tower, 1 to 7. */
  getTpl(tower: number): string {
    const { Larder, LarderFire, LarderWater, LarderWood, LarderSoil, LarderLight, LarderDark } = TplType
    return [Larder, LarderFire, LarderWater, LarderWood, LarderSoil, LarderLight, LarderDark][tower - 1] ?? Larder
  }

  getWower(_tower: number): { type: number; passedFloor: number } | null {
    return null
  }
}

export class FindSweetMapData {}

export class WorldBossData {}

export class WildTrialData {
  allGlobalData: { camp: number } | null = null
}

export class ManorData {
  /** Warns before an idle reward that would not fit, then runs `next`. */
  teahouse?: { getRewards(since: number, next: Handler): void }

  /** The resource that each manor building gives, with the building's bonus in 1/10000. */
  getAllBonusByIdToList(): { id: number; bonus: number }[] {
    return []
  }

  ShowInstitute(): void {}
}

export class ElementTempleData {}

export class TalentData {
  getTalentAttr(): AttrDic {
    return {}
  }

  getUnlockTalents(_job: number): number[] {
    return []
  }
}

export class GuildData {
  myGuildData: { uid?: string; talent: TalentData } = { talent: new TalentData() }
  basic?: { level: number }
}

export class DecorateData {
  getHonorAttr(): AttrDic {
    return {}
  }

  getTitleAttr(): AttrDic {
    return {}
  }
}

export class StorePrivilegeData {
  /** 0 not active, 1 ends soon, 2 active. */
  getState(_id: number): number {
    return 0
  }
}

export class StoreData {
  privilegeData = new StorePrivilegeData()
  vipData = {
    get vipLevel(): number {
      return Game.data.player.vip
    },
  }
}

export class ShopData {}

export class SpicesMakingData {
  getFreeUpdateNum(): number {
    return 0
  }
}

export class WarOrderData {}

export class ActivityData {}

export class FgData {}

export class BattleRoyaleData {
  curBattle: { base: { configTid: number } } | null = null
}

export class DailyRechargeData {}

export class DailyResourceData {}

export class HallowData {
  init(_body: unknown): void {}

  unlock(_body: unknown): void {}

  setRefiningData(_body: unknown): void {}

  unlockSkill(_body: unknown): void {}

  chooseSkill(_body: unknown): void {}

  getGradeUpAttr(): AttrDic {
    return {}
  }

  getSkillAttr(): AttrDic {
    return {}
  }
}

export class HaloData {
  init(_body: unknown): void {}

  unlock(_body: unknown): void {}

  upgrade(_body: unknown): void {}

  reborn(_body: unknown): void {}
}

export class VehicleForgeData {
  init(_body: unknown): void {}

  forge(_body: unknown): void {}

  upgrade(_body: unknown): void {}

  risingStar(_body: unknown): void {}

  back(_body: unknown): void {}
}
