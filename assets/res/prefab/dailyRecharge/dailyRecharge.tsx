/*
 * Builds the daily recharge popup: three tabs for the tiers, a banner with two rich texts and a
 * value tag, a row of rewards and the button to claim them. DailyRechargeView fills the texts and
 * the reward cells, so the same layout serves each tier.
 */
import { prefab } from '#engine'
import { DailyRechargeView, RechargeReward } from '#game/play/dailyRecharge/DailyRechargeView'
import { Area, Button, Cell, Frame, Image, ItemSpot, Popup, Rich, RoundButton, Row, Tabs, Tag, Text, Veil } from '#kit'

const reward = prefab(RechargeReward, view => (
  <Area width={184} height={232}>
    <ItemSpot node={view.icon} size={144} top={0} centerX={0} />
    <Frame node={view.got} frame="tick" scale={1.4} top={44} centerX={0} />
    <Text ref={view.lab} look="note" size={24} width={184} align="center" top={152} centerX={0} />
  </Area>
))

/**
 * The view must provide four reward cells, read at indexes 0 to 3. Both arrows use the same face;
 * the left one is mirrored by scaleX -1 on its wrapping Area, and each sticks out 44 units past
 * the side.
 */
export default prefab(DailyRechargeView, view => (
  <Popup title="每日充值" close={view.btnClose} width={960} gap={20}>
    <Tabs ref={view.tab} labels={['小锅', '中锅', '大锅']} width={640} />
    <Area width={848} height={300}>
      <Image url="img/store/recharge" width={848} height={300} />
      <Rich ref={view.desc} size={40} color="#fff3dc" y={40} />
      <Veil y={-36}>
        <Rich ref={view.desc1} look="onDark" />
      </Veil>
      <Area right={12} top={-12}>
        <Tag ref={view.labShowValue} right={0} top={0} />
      </Area>
    </Area>
    <Row gap={16}>
      {[0, 1, 2, 3].map(index => (
        <Cell of={reward} ref={view.cells[index]!} />
      ))}
    </Row>
    <Button ref={view.btnGet} label={view.labGet} dot={view.dot} width={320} />
    <Area width={92} height={96} left={-44} centerY={40} scaleX={-1}>
      <RoundButton face="arrow" node={view.btnLeft} />
    </Area>
    <Area width={92} height={96} right={-44} centerY={40}>
      <RoundButton face="arrow" node={view.btnRight} />
    </Area>
  </Popup>
))
