import { prefab, use } from '#engine'
import { GlowLevel, GradientMode, LabelEffect } from '#game/base/ui/comp/LabelEffect'
import { Area, Column, skin, Text } from '#kit'

/** What the shader of labels can draw. */
export default prefab(null, () => (
  <Area width={1080} height={1920} add={[skin('screen')]}>
    <Column gap={90}>
      {[
        use(LabelEffect, { shadowUse: true, shadowOffset: [5, 5] }),
        use(LabelEffect, { outlineUse: true, outlineWidth: 5, olShadowUse: true, olShadowOffset: [6, 6] }),
        use(LabelEffect, { gradient: GradientMode.TwoColor, color1: [255, 210, 60, 255], color2: [230, 70, 20, 255] }),
        use(LabelEffect, { gradient: GradientMode.TriColor }),
        use(LabelEffect, { flowLightUse: true, flSpeed: 3, flWidth: 90, flRot: 30 }),
        use(LabelEffect, { glow: GlowLevel.Mediump, glowWidth: 16, glowColor: [255, 140, 0, 255] }),
      ].map(effect => (
        <Text look="heading" size={88} color="#7a4222" add={[effect]}>
          美食大冒险
        </Text>
      ))}
    </Column>
  </Area>
))
