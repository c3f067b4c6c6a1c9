import { ManorBuildingId } from '#game/base/data/manor/ManorEnum'
import { raised } from '#game/base/rules/manor'
import { Game } from '#game/Game'

/** Of what stands on dark ground. */
const colors = { 1: '#EFE6C9', 2: '#00df00' } as const

export const getSTColor = (kind: keyof typeof colors, text: string | number): string =>
  `<color=${colors[kind]}>${text}</c>`

/** Up to how long output gathers. */
export const getCeilingTime = (): string => `(上限:${Game.data.manorData.getHangUpTime() / 60}小时)`

/** 1/10000 as people read them. */
export const percent = (bonus: number): string => `${bonus / 100}%`

/** What a building makes in a minute: the same amount each time with what its bonus adds, or a range. */
export interface Output {
  base: string
  /** Empty where `base` is a range. */
  extra: string
}

export function outputOf(buildingId: number): Output {
  const { manorData } = Game.data
  const bonus = manorData.getAllBonusById(buildingId)
  const output = manorData.getBonusResByZhuxianTpl(buildingId) ?? 0
  if (typeof output === 'number') return { base: String(output), extra: String(raised(output, bonus) - output) }
  const [most, least] = output
  return { base: `${raised(least, bonus)}~${raised(most, bonus)}`, extra: '' }
}

export function getRichText(buildingId: number, cap = true): string {
  const { base, extra } = outputOf(buildingId)
  const amount =
    buildingId === ManorBuildingId.Institute
      ? getSTColor(2, base)
      : extra === '0'
        ? getSTColor(1, base)
        : getSTColor(1, `${base}+`) + getSTColor(2, extra)
  return amount + getSTColor(1, '/m') + (cap ? getSTColor(1, getCeilingTime()) : '')
}
