import { DataModule } from './base/data/DataModule'
import { MsgModule } from './base/msg/MsgModule'
import { NetModule } from './base/net/NetModule'
import { TplModule } from './base/tpl/TplModule'
import { ResAsyncModule } from './base/util/ResAsyncModule'
import { Game } from './Game'
import { PlayModule } from './play/PlayModule'

/** What the launcher loads: the facade together with everything that it starts. */
Game.modules = {
  resAsync: () => new ResAsyncModule(),
  msg: () => new MsgModule(),
  data: () => new DataModule(),
  net: () => new NetModule(),
  tpl: () => new TplModule(),
  play: () => new PlayModule(),
}

export { Game }
