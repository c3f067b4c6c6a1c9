/*
 * Holds sample arguments under names such as `position/PositionSet`. They are functions, so the
 * stored teams and the next stage are read when a sample is asked for and not on import.
 */
import { Game } from '#game/Game'
import { nextStage } from '#game/play/zhuXian/stages'

export default {
  'position/PositionAjust': () => ({ data: Game.data.position.getPositionData(1000), sure: true }),
  'position/PostionMaster': () => ({ type: 2, data: Game.data.position.getPositionData(1000)!.positions[0] }),
  'position/PositionBinding': () => [1, 11],
  'position/PositionSet': () => {
    const tpl = nextStage()
    return {
      bg: tpl.bg,
      enemy: [tpl.enemy],
      enemyConfig: { name: `${tpl.chapterName} ${tpl.section}` },
      mission: { tpl },
      saveText: '出战',
    }
  },
  'position/PositionToast': () => ({
    camps: { 1: 3, 2: 3 },
    tpl: Game.tpl.getInfo('阵营羁绊.基础', 11),
  }),
}
