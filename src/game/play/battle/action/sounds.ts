import type { SkillRow } from '#game/base/data/rows/skills'
import { Handler } from '#game/base/util/Handler'
import { MusicTool } from '#game/base/util/MusicTool'
import { BattleTween } from '../BattleTween'

/** The clock target of sounds that start later. */
const later = {}

/** "name", or "name:ms" to play it later. */
function play(sound: string | null | undefined, isVoice: boolean): void {
  const [name, ms] = (sound ?? '').split(':')
  if (!name) return
  const start = () => MusicTool.playZhandouSound(name, isVoice)
  BattleTween.to(later, Number.parseInt(ms ?? '', 10) || 0, { complete: new Handler(start) })
}

/** When a skill's voice is heard. */
const VoiceMoment = { Start: 1, Cast: 2 } as const

/** `gender` is a leader's: leaders have a voice for each. */
function playVoice({ skillSound, skillSoundType }: SkillRow, moment: number, gender?: number): void {
  if (skillSound && skillSoundType === moment) play(gender === undefined ? skillSound : `${skillSound}_${gender}`, true)
}

export function skillStartSound(skill: SkillRow, gender?: number): void {
  play(skill.startSound, false)
  playVoice(skill, VoiceMoment.Start, gender)
}

export function skillCastSound(skill: SkillRow, gender?: number): void {
  play(skill.castSound, false)
  playVoice(skill, VoiceMoment.Cast, gender)
}

export function skillSettleSound(skill: SkillRow): void {
  play(skill.settleSound, false)
}
