import { prefab } from '#engine'
import { SportsView } from '#game/play/sports/SportsView'
import { Area, FullList, skin, Title } from '#kit'
import { modeCard } from '../../wild/modeCard'

export default prefab(SportsView, view => (
  <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0}>
    <Area left={0} right={0} top={-200} bottom={-200} add={[skin('screen')]} />
    <Title title="竞技" width={480} top={148} centerX={0} />
    <FullList
      ref={view.list}
      cell={modeCard(420)}
      flow="column"
      gap={16}
      align="center"
      top={270}
      bottom={170}
      centerX={0}
    />
  </Area>
))
