/*
 * Lays out the picture of a call's result for sharing, with the same yard and reveal as the result
 * itself and a caption on top.
 */
import { prefab } from '#engine'
import { HCCallResultPreviewView } from '#game/play/heroCall/CallResult/share/HCCallResultPreviewView'
import { Area, Cell, palette, skin, Text } from '#kit'
import { reveal, Yard } from '../../heroCall/reveal'
import { shareCaption } from '../../heroCall/share'

/**
 * The blackInput area comes after the reveal, so it lies over it and covers the full height of
 * 2600 with the hint to close.
 */
export default prefab(HCCallResultPreviewView, view => (
  <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0}>
    <Area node={view.bg} width={1080} height={2600}>
      <Yard />
      <Area width={1080} height={2600} color={palette.shade} opacity={120} add={[skin('white')]} />
    </Area>
    <Cell of={reveal} ref={view.layAni} left={0} right={0} top={0} bottom={0} />
    <Area node={view.blackInput} width={1080} height={2600}>
      <Text look="onDark" y={-780}>
        点击空白处关闭
      </Text>
    </Area>
    <Cell of={shareCaption} ref={view.layShare} centerX={0} top={120} />
  </Area>
))
