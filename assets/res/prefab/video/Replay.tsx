/*
 * Builds the card of one replay from small cells: a hero square, a team of ten such squares under
 * a player header, and the replay itself with two teams, its counters and a row of five actions.
 * Control stays with the cell classes, which receive the images, labels and nodes through their
 * fields and fill them. The finished card is exported for use as the cell of a list.
 */
import { type Label, type LayoutNode, type Node, prefab, type Sink } from '#engine'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { VideoCell } from '#game/play/video/VideoCell'
import { VideoHeroCell } from '#game/play/video/VideoHeroCell'
import { VideoTeamCell } from '#game/play/video/VideoTeamCell'
import { Area, Cell, Column, Image, press, RedDot, Row, skin, Text } from '#kit'
import { playerHead } from '../../player/head'

/**
 * Outer side of a hero square. A row of four needs 4 * 96 + 3 * 8 = 408, which fits the team width
 * of 460; a larger square must keep to that.
 */
const HERO = 96
/** Rows of the formation, from the front to the back. */
const ROWS = [
  [0, 1, 2],
  [3, 4, 5, 6],
  [7, 8, 9],
]

/**
 * Three layers share one centre: a slot of 88, the icon of 86 inside it, and the frame at the full
 * 96. Five stars of 15 take 75 and so fit across the bottom. The stars have their own row node, so
 * the view can handle the row as a whole besides each star.
 */
const hero = prefab(VideoHeroCell, view => (
  <Area width={HERO} height={HERO}>
    <Area width={HERO - 8} height={HERO - 8} add={[skin('slot')]} />
    <Image ref={view.icon} width={HERO - 10} height={HERO - 10} />
    <Image ref={view.frame} width={HERO} height={HERO} />
    <Image ref={view.camp} width={30} height={30} left={2} top={2} />
    <Text ref={view.labLevel} look="count" size={22} right={7} top={2} />
    <Row node={view.starRow} bottom={3} centerX={0}>
      {[0, 1, 2, 3, 4].map(index => (
        <Image ref={view.stars[index]!} width={15} height={15} />
      ))}
    </Row>
  </Area>
))

/**
 * The header has fixed places for the head, name, power, result and badge, and the formation
 * follows below it. `ROWS` holds the indices 0 to 9 once each, and the index picks the entry of
 * `view.heroes`; position 3, for example, is the first hero of the middle row.
 */
const team = prefab(VideoTeamCell, view => (
  <Column width={460} gap={8}>
    <Area width={460} height={116}>
      <Cell of={playerHead} ref={view.head} left={0} centerY={0} scale={0.84} />
      <Text ref={view.labName} left={124} top={14} width={240} fit />
      <Text ref={view.labPower} look="note" left={124} top={62} width={240} fit />
      <Image ref={view.imgWin} width={72} height={48} right={8} top={12} />
      <Text ref={view.labWin} look="title" size={30} right={28} top={17} />
      <Area node={view.badge} width={120} height={40} right={8} bottom={8} color="#dc4434" add={[skin('whiteRound')]}>
        <Text look="onDark" size={24}>
          势如破竹
        </Text>
      </Area>
    </Area>
    {ROWS.map(row => (
      <Row gap={8}>
        {row.map(index => (
          <Cell of={hero} ref={view.heroes[index]!} />
        ))}
      </Row>
    ))}
  </Column>
))

/**
 * What one action button of a replay can be given. Whatever is left out is either not drawn or
 * keeps a plain look, so each button passes just what its cell class needs to reach.
 */
interface ActionProps {
  /**
   * Receives the node of the whole button.
   */
  node?: Sink<Node>
  /**
   * Receives the press component instead of the node, for a view that works with the button
   * itself, as for 点赞.
   */
  ref?: Sink<ScaleBtn>
  /**
   * A fixed picture, known when the layout is written.
   */
  icon?: string
  /**
   * Receives the image so the view can set the picture later. Either this or `icon` makes room for
   * a picture; with neither, the text stands alone.
   */
  image?: Sink<NativeImg>
  /**
   * Receives the text label, for wording that changes; 收藏 relies on it and passes no children.
   */
  label?: Sink<Label>
  /**
   * Receives the red dot; without it no dot is built.
   */
  dot?: Sink<Node>
  /**
   * Picks the strong skin and text look, used here for 回放; otherwise both take the quiet ones.
   */
  main?: boolean
  /**
   * Fixed wording. Leave it out when the view writes the text through `label`.
   */
  children?: string
}

/** Narrower than a button of the kit: five of them stand in a row. */
const Action = ({ node, ref, icon, image, label, dot, main, children }: ActionProps): LayoutNode => (
  <Area node={node} width={186} height={84} add={[skin(main ? 'button' : 'buttonQuiet'), press(ref)]}>
    <Row gap={6} y={4}>
      {(icon || image) && <Image ref={image} url={icon} width={38} height={38} />}
      <Text ref={label} look={main ? 'button' : 'buttonQuiet'} size={26}>
        {children}
      </Text>
    </Row>
    {dot && <RedDot node={dot} right={-2} top={-6} />}
  </Area>
)

/**
 * Puts a fixed caption before a number that the view writes, so the label receives the bare value
 * and the wording stays here.
 */
const Count = ({ label, children }: { label: Sink<Label>; children: string }): LayoutNode => (
  <Row gap={6}>
    <Text look="small">{children}</Text>
    <Text ref={label} look="note" />
  </Row>
)

/** One replay of the hall. */
export const replay = prefab(VideoCell, view => (
  <Column width={1016} height={648} pad={[24, 0, 28, 0]} gap={12} align="center" add={[skin('row')]}>
    <Row width={944} align="between">
      <Row gap={20}>
        <Text ref={view.labSource} look="heading" size={30} />
        <Text ref={view.labDate} look="note" />
        <Count label={view.labRound}>回合</Count>
      </Row>
      <Row gap={20}>
        <Count label={view.labPlayed}>播放</Count>
        <Count label={view.labShared}>分享</Count>
        <Count label={view.labAdmired}>点赞</Count>
      </Row>
    </Row>
    <Row gap={24} cross="start">
      <Cell of={team} ref={view.teams[0]!} />
      <Cell of={team} ref={view.teams[1]!} />
    </Row>
    <Row gap={8}>
      <Action node={view.btnShare}>分享</Action>
      <Action node={view.btnStat}>数据</Action>
      <Action node={view.btnCollect} image={view.imgCollect} label={view.labCollect} />
      <Action ref={view.btnAdmire} image={view.imgAdmire} dot={view.dotAdmire}>
        点赞
      </Action>
      <Action node={view.btnPlay} main>
        回放
      </Action>
    </Row>
  </Column>
))
