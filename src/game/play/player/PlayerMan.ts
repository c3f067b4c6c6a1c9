/*
 * Routes the server's messages about the player to the parts of the client state that they change.
 * Most handlers pass the body on untouched; a change of power is the exception, since a gain is
 * also shown to the player in a window.
 */
import type { SysSetting } from '#game/base/data/player/PlayerData'
import { MsgSrvPlayer } from '#game/base/msg/MsgDef'
import { MsgProxy } from '#game/base/msg/MsgProxy'
import type { MsgHandlers } from '#game/base/msg/message'
import { Game } from '#game/Game'
import { CPAddMan } from '../cp/CPAddMan'

declare module '#game/base/msg/message' {
  interface MsgBodies {
    /**
     * Merged into the shared map of message bodies, which gives the handler below its typed body.
     */
    [MsgSrvPlayer.SysSetting]: { system: SysSetting }
  }
}

/** Where each message about the player goes. */
const handlers: MsgHandlers = {
  [MsgSrvPlayer.BaseDataRec]: body => Game.data.player.baseDataInit(body),
  [MsgSrvPlayer.NoteBookRec]: body => Game.data.player.setNoteBook(body),
  [MsgSrvPlayer.StatusDataRec]: body => Game.data.player.setStatus(body),
  // Takes a detour instead of writing the state directly, because the old power is needed to work
  // out the gain.
  [MsgSrvPlayer.PowerRec]: ({ power }) => changePower(power),
  [MsgSrvPlayer.LvExpChangeRec]: body => Game.data.player.lvExpChange(body),
  [MsgSrvPlayer.UpgradeRec]: body => Game.data.player.upgrade(body),
  [MsgSrvPlayer.UpgradeVipRec]: body => Game.data.player.upgradeVip(body),
  [MsgSrvPlayer.SysSetting]: body => Game.data.player.sysSettingRec(body),

  // Hallows, halos and vehicle forging each have a state object of their own under the player,
  // with one message that fills it and others that change it.
  [MsgSrvPlayer.HallowDataRec]: body => Game.data.player.hallowData.init(body),
  [MsgSrvPlayer.HallowUnlockRec]: body => Game.data.player.hallowData.unlock(body),
  [MsgSrvPlayer.HallowRefiningRec]: body => Game.data.player.hallowData.setRefiningData(body),
  [MsgSrvPlayer.HallowUnlockSkillRec]: body => Game.data.player.hallowData.unlockSkill(body),
  [MsgSrvPlayer.HallowChooseSkillRec]: body => Game.data.player.hallowData.chooseSkill(body),

  [MsgSrvPlayer.HaloDataRec]: body => Game.data.player.haloData.init(body),
  [MsgSrvPlayer.HaloUnlockRec]: body => Game.data.player.haloData.unlock(body),
  [MsgSrvPlayer.HaloUpgradeRec]: body => Game.data.player.haloData.upgrade(body),
  [MsgSrvPlayer.HaloRebornRec]: body => Game.data.player.haloData.reborn(body),

  [MsgSrvPlayer.VehicleDataRec]: body => Game.data.player.vehicleForgeData.init(body),
  [MsgSrvPlayer.VehicleForgeRec]: body => Game.data.player.vehicleForgeData.forge(body),
  [MsgSrvPlayer.VehicleUpgradeRec]: body => Game.data.player.vehicleForgeData.upgrade(body),
  [MsgSrvPlayer.VehicleRisingStarRec]: body => Game.data.player.vehicleForgeData.risingStar(body),
  [MsgSrvPlayer.VehicleBackRec]: body => Game.data.player.vehicleForgeData.back(body),
}

/**
 * Stores the new power and opens the window only for a rise: from 1200 to 1500 it shows 1500 with
 * 300 added, while a fall to 1100 or an equal value is stored silently.
 */
function changePower(power: number): void {
  const { player } = Game.data
  // Must come before the assignment below; afterwards the difference would be 0 and the window
  // would never open.
  const gain = power - player.cp
  player.cp = power
  if (gain > 0) CPAddMan.getIns().open({ cur: power, add: gain })
}

/** Hands what the server says of the player to the client state. */
export class PlayerMan extends MsgProxy {
  override getHandlers(): MsgHandlers {
    // The table is built when the module loads, yet its functions look up Game.data only when a
    // message arrives, so the state need not exist earlier.
    return handlers
  }
}
