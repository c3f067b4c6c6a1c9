/*
 * Shows another guild's flag, name, size and declaration, with its members sorted by post. The
 * data comes whole as the opening parameter, so the view asks for nothing itself. The cell adds
 * the post's name to the usual player display.
 */
import type { Label, Node } from '#engine'
import { type GuildBasic, type GuildMember, postNames } from '#game/base/data/guild/records'
import type { List } from '#game/base/ui/comp/List'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { PlayerCell } from '../friend/PlayerCell'
import type { GuildFlagCell } from './GuildFlagCell'

export interface ShownGuild {
  basic: GuildBasic
  members: GuildMember[]
}

export class GuildDetailView extends UIView<ShownGuild> {
  flag!: GuildFlagCell
  labName!: Label
  labMembers!: Label
  labDeclaration!: Label
  list!: List<GuildMember>
  btnClose!: Node

  override getActions(): ClickActions {
    return [[this.btnClose, () => this.emitClose()]]
  }

  override onOpen({ basic, members }: ShownGuild): void {
    this.flag.data = { ...basic.guildBanner, level: basic.level }
    this.labName.string = basic.guildName
    this.labMembers.string = `成员 ${basic.memberNum}/${basic.memberLimit}`
    this.labDeclaration.string = basic.declaration
    // Higher posts come first: positions 1, 3, 2 are listed as 3, 2, 1. `toSorted` makes a copy,
    // so the received array keeps its order.
    this.list.datas = members.toSorted((a, b) => b.position - a.position)
    this.list.scrollTo(0)
  }
}

export class GuildDetailCell extends PlayerCell<GuildMember> {
  labPost!: Label

  override updateData(): void {
    this.showPlayer(this.data)
    this.labPost.string = postNames[this.data.position]
  }
}
