/*
 * Composes a tab from the house's common parts: the stage, the chosen hero, a prompt, the list of
 * heroes and one button. The button is 112 high and stands at foot, and the list ends at foot +
 * 128, so 16 stay free between them.
 */
import type { Fields, LayoutNode, Node, Sink } from '#engine'
import type { BeginAnewView } from '#game/play/timeHouse/begin/BeginAnewView'
import type { HeroDetails } from '#game/play/timeHouse/HeroDetails'
import { Area, Button, Text, Veil } from '#kit'
import { Chosen, foot, Heroes, Stage } from './parts'

interface BeginAnewProps {
  view: Fields<BeginAnewView>
  details: Sink<HeroDetails>
  /**
   * Kept apart from view because its field differs from tab to tab.
   */
  button: Sink<Node>
  /** What is done there: 重生, 回退. */
  act: string
}

/** The tabs where one hero begins anew. */
export const BeginAnew = ({ view, details, button, act }: BeginAnewProps): LayoutNode => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Stage view={view} />
    <Chosen ref={details} />
    <Veil node={view.prompt} top={588} centerX={0}>
      <Text look="onDark">{`请选择要${act}的食灵`}</Text>
    </Veil>
    <Heroes view={view} bottom={foot + 128} />
    <Area node={button} width={320} height={112} bottom={foot} centerX={0}>
      <Button name="background" width={320}>
        {act}
      </Button>
    </Area>
  </Area>
)
