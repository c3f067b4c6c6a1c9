import { prefab } from '#engine'
import { WildModeCell } from '#game/play/wild/WildModeCell'
import { WildView } from '#game/play/wild/WildView'
import { Area, Frame, FullList, Image, press, RedDot, skin, Text, Title, Veil } from '#kit'

const CARD = { width: 1000, height: 272 }
const PICTURE = { width: 968, height: 240, centerX: 0, centerY: 2 }

const modeCell = prefab(WildModeCell, view => (
  <Area {...CARD} add={[press()]}>
    <Area name="appear" {...CARD} add={[skin('row')]}>
      <Image ref={view.picture} {...PICTURE} />
      <Veil node={view.locked} flow="row" centerX={0} centerY={0} pad={[12, 36]} gap={12}>
        <Frame frame="lock" width={52} height={52} />
        <Text look="onDark" size={34}>
          功能未开启
        </Text>
      </Veil>
      <Text ref={view.name} look="title" left={44} top={36} />
      <Veil node={view.left} left={36} bottom={32}>
        <Text ref={view.labLeft} look="onDark" />
      </Veil>
      <RedDot node={view.dot} right={-2} top={-2} />
    </Area>
  </Area>
))

export default prefab(WildView, view => (
  <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0}>
    <Area left={0} right={0} top={-200} bottom={-200} add={[skin('screen')]} />
    <Title title="野外" width={480} top={148} centerX={0} />
    <FullList ref={view.list} cell={modeCell} flow="column" gap={10} top={262} centerX={0} />
  </Area>
))
