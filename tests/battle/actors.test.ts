import { beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { BytesAsset, bundles, director, type Label, Label as LabelPart, type Node, SkeletonAsset } from '#engine'
import { assetFiles } from '#engine/assets/files'
import { NativeImg } from '#game/base/ui/comp/NativeImg'
import { AssetPool } from '#game/base/util/AssetPool'
import { BattleTween } from '#game/play/battle/BattleTween'
import { BattleEffect } from '#game/play/battle/effect/BattleEffect'
import { BulletEffect } from '#game/play/battle/effect/BulletEffect'
import { Hero, Leader } from '#game/play/battle/fighters'
import { FlyWord } from '#game/play/battle/flyWord/FlyWord'
import { FlyWordBuff0 } from '#game/play/battle/flyWord/FlyWordBuff'
import { wordOf } from '#game/play/battle/flyWord/words'
import { BattleBuffIcon } from '#game/play/battle/player/BattleBuffIcon'
import { BattleHero } from '#game/play/battle/player/BattleHero'
import { BattleLeader } from '#game/play/battle/player/BattleLeader'
import { BattleModel } from '#game/play/battle/player/BattleModel'
import { HPChangeReason, type ResultRecord, ResultType, ShieldChangeReason } from '#game/play/battle/record'
import { readResult } from '#game/play/battle/results'
import { buffs } from '../../content/moves/buffs'
import { skillId } from '../../content/tables/skills'
import { box } from '../engine/stage'
import { Game, loaded, pass, startGame } from '../ui/game'

const { HP_CHANGE, MISS, SHIELD_CHANGE, RESURRECT, DEAD, BUFF_ADD, BUFF_REMOVE, HP_MAX_CHANGE } = ResultType
let field: Node
let layer: Node

beforeAll(async () => {
  await startGame()
  for (const file of ['template/lang_cn', 'template/templates'])
    Game.res.load(file, BytesAsset, (_error, asset) => asset && Game.tpl.parse(asset.bytes))
  await bundles.settled()
})

beforeEach(() => {
  BattleTween.clearAll()
  BattleEffect.destroyAll()
  FlyWord.destroyAll()
  field?.destroy()
  field = box(director.scene, 'field')
  layer = box(field, 'layer')
})

/** Who holds a skeleton; the pool itself, which keeps it for a while, doesn't count. */
const references = () => {
  const usersOf = (uuid: string) => AssetPool.getIns()['packDic'].get(uuid)?.users
  return [...Game.res1['assets'].values()]
    .filter(asset => asset instanceof SkeletonAsset)
    .reduce((sum, { uuid, refCount }) => sum + refCount + (usersOf(uuid) ? usersOf(uuid)!.size - 1 : 0), 0)
}
const words = () => field.children.filter((n): n is FlyWord => n instanceof FlyWord)
const textOf = (word: Node) =>
  word
    .getComponentsInChildren<Label>(LabelPart)
    .map(l => l.string)
    .join('')

function enter(more: Partial<ConstructorParameters<typeof Hero>[1]> = {}): BattleHero {
  const hero = new BattleHero()
  hero.init(new Hero(1, { pid: 5, uid: 'u', tid: 20101, level: 3, pos: 2, hp: 100, hpm: 100, ...more }))
  return layer.addChild(hero)
}

type Bare<R> = R extends unknown ? Omit<R, 'pid'> : never
const befall = (hero: BattleHero, ...results: Bare<ResultRecord>[]) => {
  for (const result of results) hero.resultHandle(readResult({ ...result, pid: 5 } as ResultRecord)!)
}
const change = (val: number, hp: number, more = {}) => ({ type: HP_CHANGE, val, hp, reason: 1, ...more })
const add = (name: keyof typeof buffs, pid = buffs[name].id): Bare<ResultRecord> => ({
  type: BUFF_ADD,
  buff: { pid, tid: buffs[name].id, casterPid: 1, ra: 1, rr: 9 },
})

test.each<[Bare<ResultRecord>, string | null, string?]>([
  [change(0, 5), 'FlyWordHPDamage', '0'],
  [change(-12.5, 5, { strike: true }), 'FlyWordHPDamageCrit', '暴击-13'],
  [change(-7, 5, { reason: HPChangeReason.BUFF }), 'FlyWordBuffDamage', '-7'],
  [change(-7, 5, { reason: HPChangeReason.BUFF_TRANSFER, strike: true }), 'FlyWordBuffDamageCrit', '暴击-7'],
  [change(12.7, 5, { reason: HPChangeReason.BUFF }), 'FlyWordHPCure', '+12'],
  [change(12, 5, { strike: true }), 'FlyWordHPCureCrit', '暴击+12'],
  [{ type: MISS }, 'FlyWordMiss', '闪避'],
  [{ type: SHIELD_CHANGE, val: 40, hp: 1, reason: ShieldChangeReason.ABSORB }, 'FlyWordShieldHp', '吸收40'],
  [{ type: SHIELD_CHANGE, val: 0, hp: 1, reason: ShieldChangeReason.ABSORB }, null],
  [{ type: SHIELD_CHANGE, val: 40, hp: 1, reason: ShieldChangeReason.BUFF_CHANGE }, null],
  [{ type: RESURRECT, hp: 9, val: 9 }, 'FlyWordHPCure', '+9'],
  [add('scald'), 'FlyWordBuff0', buffs.scald.name],
  [add('lid'), 'FlyWordBuff1', buffs.lid.name],
  [{ type: ResultType.BUFF_ANNOUNCE, buffTid: buffs.lid.id }, null],
  [{ type: ResultType.BUFF_ANNOUNCE, buffTid: buffs.stuffed.id }, 'FlyWordBuff0', `${buffs.stuffed.name}！`],
  [{ type: ResultType.BUFF_ANNOUNCE, buffTid: 1 }, null],
  [{ type: ResultType.SKILL_ANNOUNCE, skillTid: skillId(20100, 3, 1) }, 'FlyWordBuff1', '辣劲后至'],
  [{ type: ResultType.SKILL_ANNOUNCE, skillTid: 1 }, null],
  [{ type: DEAD }, null],
])('%o rises as %s', (result, kind, text) => {
  const word = wordOf(readResult({ ...result, pid: 5 } as ResultRecord)!, { x: 0, y: 0 }, 0)?.word
  expect([word?.constructor.name ?? null, word && textOf(word)]).toEqual([kind, text])
})

test('numbers rise one after the other, words beside them, each for its time and at the speed of the battle', () => {
  const hero = enter()
  befall(hero, change(-1, 99), change(-2, 97), add('scald'), change(-3, 94))
  const shown = () => words().map(textOf)
  expect(shown()).toEqual(['-1', buffs.scald.name])
  const [first] = words()
  const { x, y } = first!
  pass(160)
  expect(shown()).toEqual(['-1', buffs.scald.name, '-2'])
  pass(160)
  expect(shown().at(-1)).toBe('-3')
  pass(400)
  expect([first!.x - x, first!.y - y > 90]).toEqual([10, true])
  pass(1500)
  expect(shown()).toEqual([])
})

test.each([-1, 1])('what rises at an edge (%i) of the screen can be read', side => {
  const hero = enter()
  hero.x = side * 520
  befall(hero, change(-123456, 5, { strike: true }), add('scald'))
  for (const word of words()) {
    const { width } = word instanceof FlyWordBuff0 ? word.children[0]! : word
    expect(width).toBeGreaterThan(40)
    expect(Math.abs(word.x) + width / 2).toBeLessThan(540)
  }
  expect(words()).toHaveLength(2)
})

test('the bar shows health, then shield, and more than full together', () => {
  const { hpBar } = enter()
  const part = (name: string) => hpBar.getChildByName(name)!
  const frame = () => [hpBar.children[0]!.getComponent(NativeImg)!.url.split('/').at(-1), hpBar.children[0]!.width]
  hpBar.changeHP(50, 100, 100, 25)
  expect([part('lv').width, part('huang').width, part('huang').x, part('hong').width]).toEqual([48, 24, 0, 96])
  pass(400)
  expect(part('hong').width).toBe(48)
  hpBar.changeHP(100, 100, 100, 100)
  expect([part('lv').width, part('huang').width, frame()]).toEqual([48, 48, ['dikuang', 100]])
  hpBar.changeHP(0, 120, 100, 30)
  expect([part('huang').x, frame()]).toEqual([-48, ['lvkuang', 120]])
  hpBar.changeHP(1, 80, 100, 0)
  expect(frame()).toEqual(['hongkuang', 120])
})

test('three kinds of buffs show; a fourth takes the place of one that ends', () => {
  const hero = enter()
  befall(hero, add('lid'), add('scald', 1), add('scald', 2), add('belly'), add('hot'), {
    type: BUFF_ADD,
    buff: { pid: 8, tid: 1, casterPid: 1, ra: 1, rr: 1 },
  })
  const shown = () =>
    hero.infoCtn.children
      .filter(n => n instanceof BattleBuffIcon && n.active)
      .sort((a, b) => a.x - b.x)
      .map(n => [n.x, textOf(n)])
  expect(shown()).toEqual([
    [-30, '2'],
    [4, '1'],
    [38, '1'],
  ])
  befall(hero, { type: BUFF_REMOVE, buffPid: buffs.belly.id, buffTid: buffs.belly.id })
  expect(shown()).toEqual([
    [-30, '2'],
    [4, '1'],
    [38, '1'],
  ])
  befall(hero, ...[1, 2].map(buffPid => ({ type: BUFF_REMOVE, buffPid, buffTid: buffs.scald.id })))
  expect(shown()).toEqual([
    [-30, '1'],
    [4, '1'],
  ])
})

test('the fallen fade out, and who rises again stays', async () => {
  const hero = enter()
  await loaded()
  befall(hero, { type: DEAD })
  pass(500)
  expect(hero.opacity).toBe(255)
  befall(hero, { type: RESURRECT, hp: 30, val: 30 })
  expect(hero.opacity).toBe(0)
  pass(3000)
  expect(hero.opacity).toBe(255)
  befall(hero, { type: DEAD })
  pass(2000)
  expect(hero.opacity).toBe(0)
  expect(enter({ hp: 0 }).opacity).toBe(0)
})

test('a fighter that no table knows fights on without a figure, and goes when it falls', async () => {
  const hero = enter({ tid: 1 })
  await loaded()
  befall(hero, change(-5, 95), add('stuffed'), { type: HP_MAX_CHANGE, hp: 1, hpm: 1 }, { type: DEAD })
  pass(400)
  expect(hero.opacity).toBe(0)
})

test('walks in, blows once and stands again', async () => {
  const hero = enter()
  hero.originX = -160
  hero.moveIn()
  await loaded()
  expect([hero.x < -600, hero.model.motion]).toEqual([true, 'move'])
  pass(1400)
  expect([hero.x, hero.model.motion]).toEqual([-160, 'idle'])
  hero.attack(Game.tpl.getInfo('技能.基础', skillId(20100, 0, 1)) as never)
  expect(hero.model.motion).toBe('attack')
  pass(1000)
  expect(hero.model.motion).toBe('idle')
})

test('whoever leaves gives back every skeleton, loaded or on its way', async () => {
  const before = references()
  const hero = enter()
  befall(hero, add('lid'), add('stuffed'))
  const leader = new BattleLeader()
  const data = new Leader(1, 9)
  data.updateSideData(1, { type: 1 })
  leader.init(data)
  layer.addChild(leader)
  await loaded()
  expect(references()).toBeGreaterThan(before)
  const late = enter({ tid: 30101 })
  for (const actor of [hero, leader, late]) actor.destroy()
  await loaded()
  BattleEffect.destroyAll()
  expect([references(), BattleModel['group'].members.size, BattleEffect['group'].members.size]).toEqual([before, 0, 0])
})

test('who leaves and comes back, as when rounds are skipped, needs no second load', async () => {
  const first = enter()
  await loaded()
  first.destroy()
  const fetched = vi.spyOn(assetFiles, 'read')
  const again = enter()
  await loaded()
  expect([again.model.ready, fetched.mock.calls]).toEqual([true, []])
  fetched.mockRestore()
})

test('a hidden effect waits when it loops, and is dropped when it would play once', async () => {
  const before = references()
  layer.active = false
  const [looped, once, gone] = [true, false, true].map(loop => {
    const effect = layer.addChild(new BattleEffect())
    effect.init('effect/aura_red', loop)
    return effect
  }) as [BattleEffect, BattleEffect, BattleEffect]
  gone.destroy()
  await loaded()
  expect([looped.isValid, looped.ready, once.isValid, references()]).toEqual([true, false, false, before + 1])
  layer.active = true
  expect([looped.ready, references()]).toEqual([true, before + 1])
  looped.destroy()
  expect(references()).toBe(before)
})

test('an effect plays once at the speed of all effects, and a bullet ends as it arrives', async () => {
  BattleEffect.playRate = 3
  const once = layer.addChild(new BattleEffect())
  once.init('effect/slash_red', false)
  const bullets = [1, null].map(flyEffectActionOver => {
    const bullet = layer.addChild(new BulletEffect())
    bullet.start({ id: 1, url: 'effect/slash_red', flyEffectActionOver }, 300)
    return bullet
  })
  await loaded()
  const seconds = once['skeleton'].duration(once.animation)
  const [late, early] = bullets.map(b => b['skeleton']['time'])
  expect(late! - early!).toBeCloseTo(seconds - 0.3)
  pass((seconds * 1000) / 3 + 50)
  expect([once.isValid, bullets[0]!.isValid]).toEqual([false, true])
  BattleEffect.playRate = 1
})
