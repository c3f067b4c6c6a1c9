/*
 * Fills one row of the member list with a player's post and contribution on top of what PlayerCell
 * shows, and offers the manage button only where decidesAbout agrees.
 */
import { type Label, type Node, TouchType } from '#engine'
import { type GuildMember, postNames } from '#game/base/data/guild/records'
import { PlayerCell } from '../friend/PlayerCell'
import { GuildPostMan } from './GuildPostMan'
import { decidesAbout } from './ownPost'

export class GuildMemberCell extends PlayerCell<GuildMember> {
  labPost!: Label
  labActive!: Label
  btnManage!: Node

  onLoad(): void {
    // The member is read at the tap, so a row given new data opens its present one.
    this.btnManage.on(TouchType.End, () => GuildPostMan.getIns().open(this.data))
  }

  override updateData(): void {
    this.showPlayer(this.data)
    this.labPost.string = postNames[this.data.position]
    this.labActive.string = `贡献 ${this.data.active}`
    this.btnManage.active = decidesAbout(this.data)
  }
}
