/*
 * Builds the level page of the development screen. Two side columns hold the equipment, badge,
 * spirit and treasure cells; their common parent has no height and is placed from developFloor, so
 * both columns stand on that line. The foot, developFoot high, holds the level, tools, attributes,
 * small chart, skills and costs. The grade and level buttons are separate nodes in one column of
 * fixed height, so switching either off does not shift the rows above. The chart component sits on
 * the same node as a Graphics added before it.
 */
import { type Fields, Graphics, type Label, type LayoutNode, type Node, prefab, type Sink, use } from '#engine'
import { HCUIAniScaleBig } from '#game/base/ui/comp/HCUIAniScaleBig'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { HeroMiniRadarChart } from '#game/play/hero/radarChart/HeroMiniRadarChart'
import { HeroUpLevelView } from '#game/play/hero/upLevel/HeroUpLevelView'
import {
  Area, Button, Cell, Column, costCell, FullList, guideKey, Image, ListBox, type Place, press, Row, skin, Text,
} from '#kit' // biome-ignore format: a list
import { developFloor, developFoot } from '../../hero/develop'
import { skillCell } from '../../hero/skill'
import { badgeSlot, equipSlot, spiritSlot, treasureSlot } from '../../hero/slots'

/**
 * Accepts the placing props of Area, but replaces two of them: the node becomes required and the
 * children must be plain text, since they go into a Text.
 */
interface ToolProps extends Omit<Place, 'children' | 'node'> {
  /**
   * Tool does not pick this out by name; it reaches the Area with the remaining placing props.
   */
  node: Sink<Node>
  /**
   * Address of a fixed picture. The lock tool leaves it out and passes an image sink instead.
   */
  icon?: string
  /**
   * Gives the view hold of the picture, for a tool whose icon is set from code.
   */
  image?: Sink<NativeImg>
  /**
   * Gives the view hold of the caption. The children then serve as the starting text, as with 锁定
   * on the lock tool.
   */
  label?: Sink<Label>
  /**
   * The caption, shown at the bottom of the tool below its picture.
   */
  children: string
}

/** Something that can be done with the hero now and then. */
const Tool = ({ icon, image, label, children, ...place }: ToolProps): LayoutNode => (
  <Area width={84} height={96} {...place} add={[press(undefined, 1.12, 'btn_coin')]}>
    <Image ref={image} url={icon} width={60} height={60} top={0} centerX={0} />
    <Text ref={label} look="count" size={24} bottom={0} centerX={0}>
      {children}
    </Text>
  </Area>
)

/**
 * Makes the entrance animation for a side column and hands it to the given sink. The left column
 * uses view.entrances[0] and the right one view.entrances[1], so code can reach each separately.
 */
const comeIn = (ref: Sink<HCUIAniScaleBig>) => use(HCUIAniScaleBig, { isOpenMove: true, duration: 0.4 }, ref)

/**
 * Width of the foot and of its full-width rows, which keeps their left and right edges in line.
 */
const WIDTH = 984

/**
 * The type counts from 1 for the picture but view.attrValues counts from 0, hence the subtraction:
 * type 4 shows attr4 and fills view.attrValues[3]. The page stacks 1 over 3 and 2 over 4, so they
 * read 1, 2, 3, 4 across the lines.
 */
const Attribute = ({ type, view }: { type: number; view: Fields<HeroUpLevelView> }): LayoutNode => (
  <Area width={236} height={50}>
    <Image url={`img/base/atlas/attr/attr${type}`} width={40} height={40} left={0} centerY={0} />
    <Text ref={view.attrValues[type - 1]} left={52} centerY={0} />
  </Area>
)

/**
 * Folder of the tool pictures. Each tool appends a bare file name, so the closing slash is needed.
 */
const art = 'img/hero/develop/atlas/peiyang/'

/** A page of the development screen. What the hero wears hangs beside it. */
export default prefab(HeroUpLevelView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Area left={0} right={0} height={0} centerY={developFloor - 20}>
      <Column left={28} bottom={0} gap={12} add={[comeIn(view.entrances[0])]}>
        {[0, 1, 2, 3].map(index => (
          <Cell of={equipSlot} ref={view.equipCells[index]} />
        ))}
      </Column>
      <Column right={28} bottom={0} gap={12} add={[comeIn(view.entrances[1])]}>
        <Cell of={badgeSlot} ref={view.badgeCells[0]} />
        <Cell of={badgeSlot} ref={view.badgeCells[1]} />
        <Cell of={spiritSlot} ref={view.spiritCell} />
        <Cell of={treasureSlot} ref={view.treasureCell} />
      </Column>
    </Area>

    <Column width={WIDTH} height={developFoot} bottom={0} centerX={0} pad={[36, 0, 28, 0]} align="between">
      <Row width={WIDTH} align="between">
        <Column gap={8} cross="start">
          <Row gap={4}>
            <Text ref={view.labLevel} look="number" size={44} />
            <Text ref={view.labMaxLevel} look="note" />
          </Row>
          <Row gap={20}>
            <Text ref={view.heroGrade} />
            <Text ref={view.heroType} look="note" />
          </Row>
        </Column>
        <Row gap={4}>
          <Tool node={view.btnTransfer} icon={`${art}zhuanyi`}>
            转移
          </Tool>
          <Tool node={view.ResBtn} icon={`${art}chongsheng`}>
            重生
          </Tool>
          <Tool node={view.btnShare} icon={`${art}fenxiang`}>
            分享
          </Tool>
          <Tool node={view.btnLock} image={view.imgLock} label={view.labLock}>
            锁定
          </Tool>
          <Tool node={view.btnComment} icon={`${art}pinglun`}>
            评论
          </Tool>
        </Row>
      </Row>
      <Text ref={view.labJob} look="note" width={WIDTH} fit />
      <ListBox width={WIDTH} flow="row" pad={[12, 24]} align="between">
        <Column>
          <Attribute type={1} view={view} />
          <Attribute type={3} view={view} />
        </Column>
        <Column>
          <Attribute type={2} view={view} />
          <Attribute type={4} view={view} />
        </Column>
        <Area node={view.chart} width={136} height={128} add={[press()]}>
          <Area width={112} height={128} color="#e8a050" add={[skin('hexagon')]} />
          <Area add={[use(Graphics), use(HeroMiniRadarChart, {}, view.miniChart)]} />
        </Area>
        <Button node={view.attrDetail} kind="quiet" size="small">
          属性详情
        </Button>
      </ListBox>
      <Row width={WIDTH} align="between">
        <Row gap={4}>
          {[0, 1, 2, 3].map(index => (
            <Cell of={skillCell} ref={view.skillCells[index]} />
          ))}
          <Cell of={skillCell} ref={view.skillCellx} />
        </Row>
        <Column gap={8}>
          <Button node={view.onAll} kind="quiet" size="small" dot={view.dotOnAll}>
            一键装备
          </Button>
          <Button node={view.offAll} kind="quiet" size="small">
            一键卸下
          </Button>
        </Column>
      </Row>
      <Column gap={8} height={176}>
        <FullList ref={view.cost} cell={costCell} gap={48} />
        <Button node={view.gradeUp} size="large" dot={view.dotGrade}>
          进阶
        </Button>
        <Button ref={view.lvUp} size="large" dot={view.dotLv} add={[guideKey('yx_shengji')]}>
          升级
        </Button>
      </Column>
    </Column>
  </Area>
))
