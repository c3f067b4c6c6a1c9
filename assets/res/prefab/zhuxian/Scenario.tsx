/*
 * Lays out the story dialogue screen: a background, a figure as a still picture or an animated
 * effect, a text box with a name plate, and buttons to play on automatically or skip.
 */
import { type LayoutNode, prefab, Sprite, use } from '#engine'
import { NativeImg } from '#game/base/ui/comp/NativeImg'
import { ScenarioView } from '#game/play/zhuXian/scenario/ScenarioView'
import { Area, Backdrop, Button, Effect, Frame, Image, skin, Text, TypedText } from '#kit'

/**
 * Width of a figure's box. The box has no height and is anchored at the bottom, so a picture
 * stands on the screen's lower edge and grows upward. Both boxes start inactive and stay hidden
 * until the code turns one on.
 */
const FIGURE = 560

/** The code moves the box to the speaker's side, and turns the figure in it. */
const Figure = ({ children }: { children: LayoutNode }): LayoutNode => (
  <Area width={FIGURE} height={0} anchorY={0} left={0} bottom={0} active={false}>
    {children}
  </Area>
)

/**
 * The bubble's node carries a sliced Sprite and a NativeImg, and view.bubble gets the NativeImg.
 * The custom size mode keeps the node stretched over the text box instead of taking the size of
 * its picture.
 */
export default prefab(ScenarioView, view => (
  <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0}>
    <Backdrop ref={view.imgBg} />
    <Figure>
      <Image ref={view.picture} anchorY={0} />
    </Figure>
    <Figure>
      <Effect ref={view.model} />
    </Figure>

    <Area node={view.textBox} width={1040} height={304} bottom={72} centerX={0}>
      <Area
        left={0}
        right={0}
        top={0}
        bottom={0}
        add={[use(Sprite, { type: 'sliced', sizeMode: 'custom' }), use(NativeImg, {}, view.bubble)]}
      />
      <TypedText ref={view.labText} size={38} width={920} height={180} valign="top" left={60} top={76} />
      <Area node={view.namePlate} width={300} height={74} top={-38} add={[skin('img/zhuxian/scenario/atlas/name')]}>
        <Text ref={view.labName} look="button" width={250} fit align="center" y={4} />
      </Area>
      <Frame frame="arrow" angle={-90} scale={0.7} x={433} y={-98} />
    </Area>

    <Area width={184} height={84} right={236} top={48}>
      <Button node={view.btnAuto} kind="quiet" size="small">
        自动
      </Button>
      <Frame node={view.autoOn} frame="tick" active={false} scale={0.7} right={-12} top={-14} />
    </Area>
    <Button node={view.btnSkip} kind="quiet" size="small" right={32} top={48}>
      跳过
    </Button>
  </Area>
))
