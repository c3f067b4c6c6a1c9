import type { HeroData } from '#game/base/data/bag/HeroData'
import { MsgSrvBattle, MsgSrvHero, MsgSrvResonateTree } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'
import { LangTool } from '../LangTool'

const MAIN_STORY_ROW = 1001
const FORMATION_SUFFIX = 904057

interface Prompt {
  toast: number
  question: number
  /** What frees the hero, when the player agrees. */
  free?: (heroUid: string) => void
}

/** In the order in which they are told. */
const prompts = {
  heroFight: {
    toast: 904058,
    question: 904059,
    free: heroUid => Game.msg.sendSrv(MsgSrvBattle.PositionOffOneHeroReq, { heroUid }),
  },
  heroReplace: { toast: 904060, question: 904061 },
  heroShare: {
    toast: 905001,
    question: 904689,
    free: heroUid => Game.msg.sendSrv(MsgSrvResonateTree.RemoveHeroByUid, { heroUid }),
  },
  manual: {
    toast: 904690,
    question: 904691,
    free: uid => Game.msg.sendSrv(MsgSrvHero.LockChangeReq, { uid }),
  },
} satisfies Record<string, Prompt>

export type LockKind = keyof typeof prompts
export type LockKinds = { [K in LockKind]?: unknown }

/** 0: only answers. 1: tells why. 2: offers to free the hero. */
export type LockMode = 0 | 1 | 2

/** Whether a lock of these kinds keeps the hero from being used up. */
export function checkLock(hero: HeroData, mode: LockMode = 0, kinds: LockKinds = prompts): boolean {
  const { lock } = hero
  const kind = lock && (Object.keys(prompts) as LockKind[]).find(name => kinds[name] && lock[name])
  if (!kind) return false
  const { toast, question, free }: Prompt = prompts[kind]
  const params = kind === 'heroFight' ? formationName(hero.uid!) : []
  if (mode === 1) Game.play.notice.showToast({ text: LangTool.getStr(toast, params) })
  if (mode === 2) {
    Game.play.notice.showMsgBox({ text: LangTool.getStr(question, params), yesCallback: () => free?.(hero.uid!) })
  }
  return true
}

/** The formation that holds the hero, and what follows its name. */
function formationName(heroUid: string): [string, string] {
  const [id] = Game.data.position.getHeroInPositionIds(heroUid)
  const row = id ? Game.tpl.getInfo(TplType.PositionSet, id) : null
  return [LangTool.getStr(row?.name), !row || id === MAIN_STORY_ROW ? '' : LangTool.getStr(FORMATION_SUFFIX)]
}
