/*
 * Lets players change their name, home area and sound settings, and exchange gift codes. Each
 * request is checked first, then written to the role, and a change of name, area or sound is
 * echoed to the client. Names and codes come in as unknown values, so anything but a string is
 * treated as empty text.
 */
import { MsgSrvCommon, MsgSrvDecorate } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type {} from '#game/play/space/messages'
import { text } from '../../../content/table'
import { giftCodes } from '../../../content/tables/space'
import { refusals } from '../../../content/tables/texts'
import type { Feature, Player } from '../../feature'
import { isRecord, ownIn } from '../../given'
import { reward } from '../../goods/bag'
import { pay } from '../../goods/pay'
import { refuse } from '../../refuse'
import { findRow, globalNumber, globalOf } from '../../rows'
import { nameFault } from '../player/names'

declare module '../../feature' {
  interface Role {
    /** Codes that the player exchanged. */
    codes: string[]
  }
}

/**
 * These two are keys for `globalNumber` and `globalOf`, not the count and the price themselves.
 */
const FREE_RENAMES = 1501
const RENAME_COST = 1502

function rename(player: Player, given: unknown): void {
  const { role, world, send } = player
  const name = typeof given === 'string' ? given.trim() : ''
  const fault = nameFault(world, role.srvId, name)
  if (fault) return void refuse(player, text(fault))
  // Counts the renames done so far. With 1 free rename, the first passes at 0 and the second, at
  // 1, has to be paid. Payment comes after the name check, so a refused name costs nothing.
  const times = role.system.modifyNameTime ?? 0
  if (times >= globalNumber(FREE_RENAMES) && !pay(player, globalOf(RENAME_COST))) return
  role.name = name
  role.system.modifyNameTime = times + 1
  send(MsgSrvDecorate.RenameRec, { name, modifyNameTime: times + 1 })
}

function redeem(player: Player, code: unknown): void {
  const { codes } = player.role
  const known = typeof code === 'string' ? code.trim() : ''
  const items = ownIn(giftCodes, known)
  if (!items) return void refuse(player, refusals.wrongCode)
  if (codes.includes(known)) return void refuse(player, refusals.alreadyDone)
  // The trimmed code is what is kept, so the same code with spaces around it counts as used.
  codes.push(known)
  reward(player, items)
}

/** What players say of themselves, and what they want to hear. */
export const profile: Feature = {
  newRole: role => {
    role.codes = []
  },
  handlers: {
    [MsgSrvDecorate.RenameReq]: (player, { name }) => rename(player, name),
    [MsgSrvDecorate.ChangeAreaReq]: (player, { province, city }) => {
      // The city's row names its province as `father`; a pair that doesn't match changes nothing.
      if (findRow(TplType.City, city)?.father !== province) return void refuse(player)
      Object.assign(player.role.player, { province, city })
      player.send(MsgSrvDecorate.ChangeAreaRec, { province, city })
    },
    [MsgSrvDecorate.ConfigReq]: (player, { blogConfig }) => {
      if (!isRecord(blogConfig)) return void refuse(player)
      const { music, soundEffects, voice } = blogConfig
      // Built anew from three switches, so other fields of the request are never stored and a
      // missing switch becomes false.
      const sounds = { music: !!music, soundEffects: !!soundEffects, voice: !!voice }
      player.role.system.blogConfig = sounds
      player.send(MsgSrvDecorate.ConfigRec, { blogConfig: sounds })
    },
    [MsgSrvCommon.GiftCodeReq]: (player, { code }) => redeem(player, code),
  },
}
