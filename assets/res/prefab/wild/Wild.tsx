/*
 * Shows the 野外 screen as a title over a column of mode cards, whose list the view fills. The cell
 * is made by a call that takes 272 as its argument.
 */
import { prefab } from '#engine'
import { WildView } from '#game/play/wild/WildView'
import { FullList, Screen, Title } from '#kit'
import { modeCard } from '../../wild/modeCard'

export default prefab(WildView, view => (
  <Screen topBar>
    <Title title="野外" width={480} top={12} centerX={0} />
    <FullList ref={view.list} cell={modeCard(272)} flow="column" gap={10} top={126} centerX={0} />
  </Screen>
))
