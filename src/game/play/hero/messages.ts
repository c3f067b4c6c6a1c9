/*
 * Ties each message id about heroes, their gear, talents and collection to the shape of its body.
 * It merges these entries into the shared `MsgBodies` interface, so that code which sends or
 * handles such a message can be checked against one list. It holds only types, and nothing of it
 * runs. Requests spell out their few fields here, while many answers borrow their type from the
 * data class that takes them in.
 */
import type { BadgeReply, EquipReply, SpicesReply, SpiritReply } from '#game/base/data/bag/gear'
import type { HeroBagData } from '#game/base/data/bag/HeroBagData'
import type { BadgeBagData } from '#game/base/data/bag/kindBags'
import type { BadgeRecord, TreasureRecord } from '#game/base/data/bag/records'
import type { BodyOf } from '#game/base/data/messages'
import type { TujianData } from '#game/base/data/tujian/TujianData'
import type { MsgCliHero, MsgSrvGuild, MsgSrvHero, MsgSrvHeroOB } from '#game/base/msg/MsgDef'

/**
 * Merging into `MsgBodies` works because the imports above make this a module; without them the
 * block would declare a new module instead of extending the existing one. A key that another block
 * declares too must have the same type there.
 */
declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvHero.LevelUpReq]: { uid: string }
    [MsgSrvHero.GradeUpReq]: { uid: string }
    [MsgSrvHero.EquipOnReq]: { heroUid: string; equipUidList: string[] }
    /**
     * Pieces come off by position, whereas they are put on by uid.
     */
    [MsgSrvHero.EquipOffReq]: { heroUid: string; posList: number[] }
    [MsgSrvHero.TransferReq]: { targetUid: string; sourceUid: string }

    /** Asks for a picture of the hero as it is now, to be shown to others. */
    [MsgSrvHeroOB.HeroSnapCreateReq]: { heroUid: string }
    [MsgSrvHeroOB.HeroSnapCreateRec]: { displayUid: string }

    // Answers about what heroes wear: with `heroUid` the piece is worn, without it lies in its bag.
    [MsgSrvHero.EquipLevelUpRec]: EquipReply
    [MsgSrvHero.EquipGradeUpRec]: EquipReply
    [MsgSrvHero.EquipMarkRec]: EquipReply
    [MsgSrvHero.EquipRemarkRec]: EquipReply
    /**
     * `BodyOf` names a member of the data class instead of repeating fields, so the body's type
     * follows that member. Whoever renames or retypes `spiritOn` has to look here as well.
     */
    [MsgSrvHero.SpiritOnRec]: BodyOf<HeroBagData, 'spiritOn'>
    [MsgSrvHero.SpiritOffRec]: BodyOf<HeroBagData, 'spiritOff'>
    [MsgSrvHero.SpiritLevelUpRec]: SpiritReply
    [MsgSrvHero.TreasureOnRec]: BodyOf<HeroBagData, 'treasureOn'>
    [MsgSrvHero.TreasureOffRec]: BodyOf<HeroBagData, 'treasureOff'>
    [MsgSrvHero.TreasureLevelUpRec]: { data: TreasureRecord }
    [MsgSrvHero.BadgeOnRec]: BodyOf<HeroBagData, 'badgeOn'>
    [MsgSrvHero.BadgeOffRec]: BodyOf<HeroBagData, 'badgeOff'>
    [MsgSrvHero.BadgeUpLvRec]: BadgeReply
    /** `itemType`: the badge's kind, for the window that shows it. */
    [MsgSrvHero.BadgeBreakthroughRec]: BadgeReply & { rune: BadgeRecord & { itemType?: number } }
    [MsgSrvHero.BadgeRecastingRec]: BadgeReply
    /**
     * The badge's `uid` is always there; `heroUid` and `pos` may be absent, so a handler can't
     * count on them to find the badge.
     */
    [MsgSrvHero.BadgeLockRec]: { heroUid?: string; pos?: number; uid: string; lock: boolean }
    [MsgSrvHero.BadgeDataRec]: BodyOf<BadgeBagData, 'badgeDataRec'>
    [MsgSrvHero.BadgeSyntheticRec]: BodyOf<BadgeBagData, 'badgeSyntheticRec'>
    [MsgSrvHero.SpicesOnRec]: BodyOf<HeroBagData, 'spicesOn'>
    [MsgSrvHero.SpicesOffRec]: BodyOf<HeroBagData, 'spicesOff'>
    [MsgSrvHero.SpicesLevelUpRec]: SpicesReply
    [MsgSrvHero.SpicesWashRec]: SpicesReply
    [MsgSrvHero.SpicesWashSaveRec]: SpicesReply
    [MsgSrvHero.SpicesAttResetRec]: SpicesReply

    /**
     * These two concern heroes but have ids from the guild's group.
     */
    [MsgSrvGuild.TalentGridUnlockRes]: BodyOf<HeroBagData, 'talentGridUnlock'>
    [MsgSrvGuild.HeroTalentUpdateRes]: BodyOf<HeroBagData, 'talentUpdate'>

    [MsgSrvHero.TujianRec]: BodyOf<TujianData, 'tujianRec'>
    [MsgSrvHero.TujianNewRec]: BodyOf<TujianData, 'tujianNewRec'>
    [MsgSrvHero.TujianYokeRec]: BodyOf<TujianData, 'tujianYokeRec'>
    [MsgSrvHero.TujianRewardReq]: { protoId: number }
    [MsgSrvHero.TujianRewardRec]: BodyOf<TujianData, 'tujianRewardRec'>
    /** The character as the bond's row writes it. */
    [MsgSrvHero.TujianYokeActiveReq]: { tid: number; protoId: number | string }
    [MsgSrvHero.TujianYokeActiveRec]: BodyOf<TujianData, 'tujianYokeActiveRec'>
    [MsgSrvHero.TujianYokeRewardReq]: { tid: number }
    [MsgSrvHero.TujianYokeRewardRec]: BodyOf<TujianData, 'tujianYokeRewardRec'>
    /**
     * Shares its name with the `MsgSrvHero` entry above but is a different key, with a body of its
     * own.
     */
    [MsgCliHero.TujianRewardRec]: { protoId: number }
    [MsgCliHero.FamilyCrestChange]: { camp: number }
  }
}
