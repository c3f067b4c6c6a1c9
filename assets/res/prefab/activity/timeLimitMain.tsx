/*
 * Lays out the main page of a limited-time event: a large picture, a title in three parts, an item
 * count, the rules and a preview of rewards. Two buttons at the bottom lead on to the gifts and
 * the exchange. The view class supplies what differs from event to event.
 */
import { prefab, use } from '#engine'
import { ColorGradient } from '#game/base/ui/comp/ColorGradient'
import { DotType } from '#game/base/util/def/DotType'
import { ActCTimeLimitMainView } from '#game/play/activity/timeLimit/ActCTimeLimitMainView'
import { Area, Button, Cell, Column, FullList, Heading, Image, Panel, propCell, Rich, Row, Text } from '#kit'
import { materialCount, TimeLeft } from '../../activity/parts'

/**
 * The background, the title backing and titles[0] have no content here, so they stay blank until
 * the view sets them; titles[1] and titles[2] start with fixed words. The gift button listens to
 * the same dot type as this page's tab in the activity bar, so both react to one state.
 */
export default prefab(ActCTimeLimitMainView, view => (
  <Area width={1080} height={1634} left={0} right={0} top={0} bottom={0}>
    <Image ref={view.bg} left={0} right={0} top={-40} height={900} />
    <Image ref={view.titleBack} width={640} height={180} left={20} top={60} />
    <Column left={60} top={76} cross="start" gap={0}>
      <Text ref={view.titles[0]!} look="title" size={72} add={[use(ColorGradient)]} />
      <Row gap={0}>
        <Text ref={view.titles[1]!} look="title" size={54} add={[use(ColorGradient)]}>
          限时
        </Text>
        <Text ref={view.titles[2]!} look="title" size={54} add={[use(ColorGradient)]}>
          掉落
        </Text>
      </Row>
    </Column>
    <TimeLeft ref={view.labTime} left={40} top={280} />
    <Cell of={materialCount} ref={view.count} left={40} top={348} />
    <Panel width={1040} top={690} centerX={0}>
      <Heading>活动规则</Heading>
      <Rich ref={view.rtDesc} width={940} />
      <Heading>奖励预览</Heading>
      <FullList ref={view.rewards} cell={propCell} gap={20} />
    </Panel>
    <Row bottom={40} centerX={0} gap={60}>
      <Button node={view.btnGift} kind="quiet" size="large" dotTypes={[DotType.TimeLimitMainEnter]}>
        限时礼包
      </Button>
      <Button node={view.btnShop} size="large">
        前往兑换
      </Button>
    </Row>
  </Area>
))
