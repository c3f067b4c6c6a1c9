import { MsgCliBattle } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { BossHealth, GuildBossBattleView } from './GuildBossBattleView'

/** Lies over the fight against the guild's boss. */
export class GuildBossBattleMan extends SingleUIMan<GuildBossBattleView> {
  /** The first news may come before the window is there. */
  private health: BossHealth | null = null

  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'guild/boss/GuildBossBattle',
      zIndex: UIZindex.Battle,
      showType: UIShowType.None,
      exclude: UIExclude.E00,
      blockEvent: false,
    }
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliBattle.GuildBossHPChange]: health => {
        this.health = health
        this.show()
      },
    }
  }

  /** What the fight before came to is no news of this one. */
  override open(param: null = null): void {
    this.health = null
    super.open(param)
  }

  override onOpen(): void {
    super.onOpen()
    this.show()
  }

  private show(): void {
    if (this.health) this.openView?.showHealth(this.health)
  }
}
