import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'

const GUESS = 1

/** The tournament's round of which the player was last told. */
let told = ''

export const ClassicTool = {
  /** Tells once a round that the next one can be guessed; it holds nobody up. */
  openGuessTips(): void {
    const { data } = Game.data.SportsData.Classic
    if (!data || data.step !== GUESS || !Game.play.city.ui?.node.activeInHierarchy) return
    const round = `${data.number} ${data.round}`
    if (told === round || !Game.play.func.checkOpen(FuncId.SportClassic, false)) return
    told = round
    Game.play.notice.showToast({ text: '王者赛打完一轮了，下一轮谁能赢？去猜猜看' })
  },
}
