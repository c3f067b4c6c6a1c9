/*
 * Supplies the opening arguments for the windows of the master screens, keyed by prefab name. Each
 * entry is a function, so the player's data and the tables are read when a sample is asked for and
 * not on import. Some entries also prepare the player, and what they add stays there for samples
 * asked for later.
 */
import type { VehicleData } from '#game/base/data/bag/items'
import { MsgCliPlayer } from '#game/base/msg/MsgDef'
import { hallowLayer, skillAt } from '#game/base/rules/hallows'
import { ItemType } from '#game/base/util/def/Type'
import { Game } from '#game/Game'
import { item } from '../../tools/owned'

const vehicle = () => item<VehicleData>(ItemType.Vehicle)

/** A hallow with some skills, whatever the player has. */
function hallow() {
  const { hallowData } = Game.data.player
  const layer = (level: number, unlockedSkills: number[], chooseSkill: number) => ({
    level,
    type: 1,
    unlockedSkills,
    chooseSkill,
  })
  // The first layer has both skills unlocked and uses skill 1; the second has nothing unlocked,
  // and its choice is 0.
  const data = { type: 1, grade: 3, times: 2, skills: { 1: layer(1, [1, 2], 1), 2: layer(2, [], 0) } }
  // A hallow of type 1 that is already there is left as it is, so asking for several samples in a
  // row unlocks it once.
  if (!hallowData.itemDics[1]) hallowData.unlock({ data })
  return { hallowId: 1 }
}

/**
 * Returns a new object on each call. The grade change below shows it as the state before, and
 * overrides a copy for the state after: attribute 1 goes from 500 to 620, 3 stays at 60, and 16 is
 * new.
 */
const grown = () => ({ 1: 500, 2: 5000, 3: 60 })

/**
 * Where an entry is called only for its effect on the player, void drops the result, so the window
 * opens without arguments.
 */
export default {
  'master/Master': () => void hallow(),
  'master/MasterActiveHallow': () => ({ hallowId: 1 }),
  'master/MasterActiveHalo': () => ({ haloId: 1 }),
  'master/MasterAttrUpgrade': () => ({
    msg: MsgCliPlayer.GradeChange,
    body: { grade: [1, 2], attrDic: [grown(), { ...grown(), 1: 620, 2: 6100, 16: 200 }], rewardStr: '3:100011:2' },
  }),
  'master/MasterHaloUp': () => ({ type: 1, level: 2 }),
  'master/MasterHaloUpgrade': () => {
    const { haloData } = Game.data.player
    // Fills the halos only when type 1 is missing, because the window is opened for that type.
    if (!haloData.itemDics[1]) haloData.init({ data: { items: [{ type: 1, level: 3 }] } })
    return { type: 1 }
  },
  'master/MasterHallowSkill': () => ({
    skillIdx: 3,
    skillData: { id: skillAt(hallowLayer(Game.tpl, 1, 1), 3), unlock: false },
    hallowType: 1,
    grade: 1,
  }),
  'master/MasterHallowSkillOverview': () => {
    // The grade stays at 3 on the player after this sample.
    Game.data.player.grade = 3
    return hallow()
  },
  'master/MasterHallowUpgrade': () => ({ type: 1, grade: 3 }),
  'master/MasterLevelUp': () => ({ oldLevel: 13, newLevel: 14, tpl: null }),
  'master/MasterUnlockHallow': () => ({ hallowSkillId: skillAt(hallowLayer(Game.tpl, 1, 1), 1) }),
  'master/MasterVehicleFilter': () => ({ qualities: [3], stars: [1, 2] }),
  'master/MasterVehicleSplitOrBack': () => ({ operateType: 1 }),
  'master/MasterVehicleUpgrade': () => ({ cellData: vehicle() }),
  'master/MasterVehicleUpStar': () => ({ cellData: vehicle() }),
  'master/VehicleTip': () => ({ vehicleData: vehicle(), from: 1 }),
}
