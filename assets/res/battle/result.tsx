import { Label, type LayoutNode, type Node, type Sink, Skeleton, use } from '#engine'
import type { LabelCountDown } from '#game/base/ui/comp/LabelCountDown'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { Area, Button, CountDown, Image, type Place, Row, skin, Text, Veil } from '#kit'

/** What the windows of victory and defeat are made of. */

interface HeadlineProps {
  node: Sink<Node>
  label?: Sink<Label>
  mode: Sink<Label>
  /** Of the outline. */
  ink: string
  color?: string
  /** Behind the words. */
  children?: LayoutNode
  words: string
}

/** The words slam in above the mode's name. A burst is added to the node that holds the pill, so that it covers them. */
export const Headline = ({ node, label, mode, ink, color = '#ffffff', children, words }: HeadlineProps): LayoutNode => (
  <Area y={836}>
    <Area node={node} width={820} height={150}>
      {children}
      <Area
        name="SerifLabel"
        y={8}
        color={color}
        add={[
          use(
            Label,
            { font: 'NotoSerifCJKsc-Bold', fontSize: 88, string: words, outline: { color: ink, width: 8 } },
            label,
          ),
        ]}
      />
    </Area>
    <Area>
      <Row gap={12} pad={[8, 36]} y={-118} add={[skin('veil')]}>
        <Text look="onDark">当前战斗:</Text>
        <Text ref={mode} look="title" size={34}>
          精彩对局
        </Text>
      </Row>
    </Area>
  </Area>
)

interface BestHeroProps {
  node: Sink<Node>
  model: Sink<SpineEffect>
  /** What the figure does. */
  mood: 'cheer' | 'glum'
}

/** Stands on the backdrop's floor. */
export const BestHero = ({ node, model, mood }: BestHeroProps): LayoutNode => (
  <Area node={node} name="模型容器" width={600} height={640} y={300}>
    <Area y={-284} scale={0.8} add={[use(Skeleton), use(SpineEffect, { defaultAnimation: mood }, model)]} />
  </Area>
)

interface BriefProps extends Place {
  camp: Sink<NativeImg>
  heroName: Sink<Label>
  statistics: Sink<Node>
  /** What whoever did most is called. */
  best?: string
}

/** Who did most, and the way to all figures. */
export const Brief = ({ camp, heroName, statistics, best = 'MVP', ...place }: BriefProps): LayoutNode => (
  <Veil width={944} height={124} pad={[12, 24, 12, 32]} gap={16} align="between" {...place}>
    <Row gap={16}>
      <Text look="onDark">简要信息</Text>
      <Area width={116} height={56} color="#ff9a2b" add={[skin('whiteRound')]}>
        <Text look="title" size={32}>
          {best}
        </Text>
      </Area>
      <Image ref={camp} width={56} height={56} />
      <Text ref={heroName} look="title" size={38} width={330} fit />
    </Row>
    <Button node={statistics} kind="quiet" size="small">
      统计
    </Button>
  </Veil>
)

interface FootProps extends Place {
  back: Sink<Node>
  sure: Sink<Node>
  sureLabel?: Sink<Label>
  labCD: Sink<LabelCountDown>
}

export const Foot = ({ back, sure, sureLabel, labCD, ...place }: FootProps): LayoutNode => (
  <Area width={944} height={176} {...place}>
    <Row gap={64} top={0} centerX={0}>
      <Button node={back} kind="quiet" size="large">
        返回玩法
      </Button>
      <Button node={sure} size="large" label={sureLabel}>
        确定
      </Button>
    </Row>
    <CountDown ref={labCD} look="onDark" bottom={0} centerX={0}>
      10秒后关闭
    </CountDown>
  </Area>
)
