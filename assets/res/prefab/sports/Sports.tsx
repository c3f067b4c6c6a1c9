/*
 * Lays out the sports menu as a title over a column of mode cards, whose cell prefab comes from
 * calling modeCard.
 */
import { prefab } from '#engine'
import { SportsView } from '#game/play/sports/SportsView'
import { FullList, Screen, Title } from '#kit'
import { modeCard } from '../../wild/modeCard'

export default prefab(SportsView, view => (
  <Screen topBar>
    <Title title="竞技" width={480} top={12} centerX={0} />
    <FullList ref={view.list} cell={modeCard(420)} flow="column" gap={16} top={134} centerX={0} />
  </Screen>
))
