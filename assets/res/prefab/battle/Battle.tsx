/*
 * Builds the battle screen: the field with its background, fighter layers and banners, and over it
 * the head and the corner buttons. The banners are made by small functions called once per side,
 * which attach a component, give it the controls it drives, and pass that component to the view.
 * Banners, darkening and the start node begin inactive and wait to be switched on. Head and
 * buttons are not children of the field, so moving or shaking the field leaves them still.
 */
import { type Label, type LayoutNode, local, prefab, type Sink, use } from '#engine'
import { HoldDownClick } from '#game/base/ui/comp/HoldDownClick'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { type SkillBanner, SlimBanner, WideBanner } from '#game/play/battle/action/SkillBanner'
import { BattleView } from '#game/play/battle/BattleView'
import { fieldView } from '#game/play/battle/field/grid'
import { BindingBanner } from '#game/play/battle/opening'
import type { PositionSetBindingCell } from '#game/play/position/PositionSetBindingCell'
import { Area, Button, campColors, Image, palette, Row, skin, Text } from '#kit'
import { Leaves } from '../../position/leaves'
import { Head } from './Head'

/** Behind everything on the field: higher than any screen, with room for its shaking. */
const GROUND = { width: 1130, height: 2510 }
/** The field's middle lies this far below the middle of the background: leaders stand where its floor begins. */
const FLOOR = -230
/** Fighters of the outer columns stand within the screen. */
const FIELD_SCALE = 0.97
/** Of the layers in which fighters stand. */
const SEEN = { scaleY: fieldView.stretch, y: fieldView.from * (1 - fieldView.stretch) }
/** The counter that the player watches from: as wide as the ground, below the last fighters. */
const COUNTER = { width: GROUND.width, height: 732, y: -640 }
/** Where banners pass, below the fighters. */
const BANNERS = -424

/**
 * Common to the wide and the slim banner; ref receives the banner component, not its node.
 */
interface BannerProps {
  /**
   * Picks the band's colour, the direction of mirroring and the suffix of the node's name.
   */
  side: 1 | 2
  ref: Sink<SkillBanner>
}

/** Of the two sides, everywhere in a fight. */
const bandColors = { 1: palette.mainDeep, 2: campColors[6] } as const
/**
 * Multiplied by the side's turn, so the bands of the two sides lean opposite ways.
 */
const SLANT = -14

/** As wide as the screen; its node is the edge on its own side. */
function Wide({ side, ref }: BannerProps): LayoutNode {
  // Made anew in each call, so each side's banner holds its own label and portrait. They go to the
  // component first and are filled by the Image and Text below, which carry the same references.
  const [labName, head] = [local<Label>(), local<NativeImg>()]
  // Mirrors positions as well as slant: the inner node lies at 540 for side 1 and at -540 for side
  // 2, half the design width of 1080. The shade is 172 high on a band of 204, which leaves 16 of
  // the side's colour above and below.
  const turn = side === 1 ? 1 : -1
  return (
    <Area name={`jnbba${side}`} active={false} y={BANNERS} add={[use(WideBanner, { side, labName, head }, ref)]}>
      <Area name="bg" x={540 * turn}>
        <Area width={1260} height={204} color={bandColors[side]} skewX={SLANT * turn} add={[skin('white')]} />
        <Area width={1260} height={172} color={palette.shade} skewX={SLANT * turn} add={[skin('white')]} />
        <Area
          width={760}
          height={172}
          x={-495 * turn}
          color={bandColors[side]}
          skewX={SLANT * turn}
          add={[skin('white')]}
        />
        <Image ref={head} name="head" width={560} height={240} x={-270 * turn} y={34} />
        <Text ref={labName} name="name" look="title" size={76} width={560} fit align="center" x={230 * turn} />
      </Area>
    </Area>
  )
}

/**
 * A smaller banner at the same height as the wide one, without an inner node to move. The shade of
 * 96 on a band of 112 leaves an edge of 8 above and below, and its centre is shifted 12 further
 * along the turn.
 */
function Slim({ side, ref }: BannerProps): LayoutNode {
  const [labName, head] = [local<Label>(), local<NativeImg>()]
  const turn = side === 1 ? 1 : -1
  return (
    <Area name={`jnbbb${side}`} active={false} y={BANNERS} add={[use(SlimBanner, { side, labName, head }, ref)]}>
      <Area
        width={620}
        height={112}
        x={-40 * turn}
        color={bandColors[side]}
        skewX={SLANT * turn}
        add={[skin('white')]}
      />
      <Area width={620} height={96} x={-52 * turn} color={palette.shade} skewX={SLANT * turn} add={[skin('white')]} />
      <Image ref={head} name="head" width={300} height={160} x={-130 * turn} y={32} />
      <Text ref={labName} name="name" look="title" size={48} width={250} fit align="center" x={110 * turn} />
    </Area>
  )
}

/**
 * Announces a binding by name with its leaves beneath. Both sides appear in the same place,
 * unmirrored; side changes the node's name and what the component is told.
 */
function Binding({ side, ref }: { side: 1 | 2; ref: Sink<BindingBanner> }): LayoutNode {
  const [labName, cell] = [local<Label>(), local<PositionSetBindingCell>()]
  return (
    <Area
      name={`jb${side}`}
      active={false}
      width={440}
      height={150}
      y={40}
      add={[skin('veil'), use(BindingBanner, { side, labName, cell }, ref)]}
    >
      <Text ref={labName} name="name" look="title" size={46} width={400} fit align="center" y={28} />
      <Leaves ref={cell} name="jb" y={-36} />
    </Area>
  )
}

/**
 * The field is lowered by FLOOR, and the background and the darkening are raised by the same 230,
 * so they stay centred on the screen. Order matters: darkening covers the background and the
 * counter but not the fighters, and banners pass above the fighters. Banners also lie outside the
 * scaled layers and keep full size. The offset in SEEN holds the height fieldView.from in place
 * while the rest is stretched: with from 100 and stretch 0.8, a point at 100 lands at 80 + 20 =
 * 100.
 */
export default prefab(BattleView, view => (
  <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0}>
    <Area y={FLOOR}>
      <Area node={view.fightLayer} name="fightLayer" {...GROUND} add={[use(HoldDownClick)]}>
        <Image ref={view.imgBg} name="imgBg" url="img/battle/bg/kitchen" backdrop {...GROUND} y={-FLOOR} />
        <Image url="img/battle/counter" {...COUNTER} />
        <Area
          node={view.nodeDark}
          name="nodeDark"
          {...GROUND}
          y={-FLOOR}
          color="#000000"
          active={false}
          add={[skin('white')]}
        />
        <Area name="layers" scale={FIELD_SCALE}>
          <Area node={view.foreLayer21} name="foreLayer21" {...SEEN} />
          <Area node={view.foreLayer22} name="foreLayer22" {...SEEN} />
          <Area node={view.foreLayer3} name="foreLayer3" {...SEEN} />
          <Area node={view.foreLayer11} name="foreLayer11" {...SEEN} />
          <Area node={view.foreLayer12} name="foreLayer12" {...SEEN} />
        </Area>
        <Wide side={1} ref={view.jnbba1} />
        <Wide side={2} ref={view.jnbba2} />
        <Slim side={1} ref={view.jnbbb1} />
        <Slim side={2} ref={view.jnbbb2} />
        <Binding side={1} ref={view.jb1} />
        <Binding side={2} ref={view.jb2} />
        <Area node={view.startNode} name="startNode" y={40} active={false} />
      </Area>
    </Area>
    <Head ref={view.head} btnJB1={view.btnJB1} btnJB2={view.btnJB2} top={16} left={0} right={0} />
    <Row gap={16} left={24} bottom={228}>
      <Button ref={view.btnBuff} size="small" kind="quiet">
        BUFF
      </Button>
      <Button node={view.btnOvercome} size="small" kind="quiet">
        克制
      </Button>
    </Row>
    <Row gap={16} right={24} bottom={228}>
      <Button node={view.btnClose} size="small" kind="quiet">
        关闭
      </Button>
      <Button node={view.btnSkip} size="small" kind="quiet">
        跳过
      </Button>
      <Button node={view.btnPlayRate} label={view.labPlayRate} size="small" width={120}>
        X1
      </Button>
    </Row>
  </Area>
))
