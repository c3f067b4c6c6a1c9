import type { MsgCliBattle } from '#game/base/msg/MsgDef'

/** `funcId` is the one that the mode named when it opened the fight. */
interface Fight {
  funcId: number
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgCliBattle.OnBattleOpen]: Fight
    [MsgCliBattle.OnBattleClose]: Fight
    [MsgCliBattle.BattleEnd]: Fight
    /** A mode closes the fight that it opened with `endClose` false. */
    [MsgCliBattle.CloseByFunc]: Fight
    /** `beginHP` is the boss's health at the start; `hpc` is how much it lost, as a positive number. */
    [MsgCliBattle.WorldBossHPChange]: { beginHP: number; nowHP: number; hpc: number }
    [MsgCliBattle.GuildBossHPChange]: { beginHP: number; nowHP: number; funcId: number }
  }
}
