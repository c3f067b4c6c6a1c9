import { prefab } from '#engine'
import { WildView } from '#game/play/wild/WildView'
import { Area, FullList, skin, Title } from '#kit'
import { modeCard } from '../../wild/modeCard'

export default prefab(WildView, view => (
  <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0}>
    <Area left={0} right={0} top={-200} bottom={-200} add={[skin('screen')]} />
    <Title title="野外" width={480} top={148} centerX={0} />
    <FullList ref={view.list} cell={modeCard(272)} flow="column" gap={10} top={262} centerX={0} />
  </Area>
))
