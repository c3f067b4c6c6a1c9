import { Atlas, Component, RichText } from '#engine'
import { Game } from '#game/Game'

export const EMOJI_ATLAS = 'img/chat/emoji/atlas'

/** Lets the rich text of its node show the emoji of chat texts. */
export class ChatEmoji extends Component {
  private get text(): RichText {
    return this.getComponent(RichText)!
  }

  onLoad(): void {
    Game.res.load(EMOJI_ATLAS, Atlas, (error, atlas) => {
      if (!error && this.isValid) this.text.atlas = atlas.addRef()
    })
  }

  onDestroy(): void {
    this.text.atlas?.decRef()
  }
}
