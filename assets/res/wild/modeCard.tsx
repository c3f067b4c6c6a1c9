import { prefab } from '#engine'
import { WildModeCell } from '#game/play/wild/WildModeCell'
import { Frame, Image, ListRow, press, RedDot, Text, Veil } from '#kit'

/** A way to a mode: its picture, name, and what is left of today. */
export const modeCard = (height: number) =>
  prefab(WildModeCell, view => (
    <ListRow {...{ width: 1000, height }} frame="row" add={[press()]}>
      <Image ref={view.picture} width={968} height={height - 32} centerX={0} centerY={2} />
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
    </ListRow>
  ))
