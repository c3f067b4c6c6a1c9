/*
 * Shows the statistics of a fight in a popup, with tabs, a colour legend, two teams side by side
 * and buttons to share or replay. The legend's colours and the team layout both come from Team, so
 * a colour changed there changes in the legend and on the bars together.
 */
import { type LayoutNode, prefab } from '#engine'
import { BattleStatView } from '#game/play/battle/stat/BattleStatView'
import { Area, Button, Cell, CloseHint, Popup, Row, skin, Tabs, Text } from '#kit'
import { colors, team } from './Team'

/** A colour stands for a figure, which is given as a number and as a share of its side's. */
const Legend = ({ color, children }: { color: string; children: string }): LayoutNode => (
  <Row gap={10}>
    <Area width={30} height={30} color={color} add={[skin('whiteRound')]} />
    <Text look="note">{children}</Text>
    <Text look="small">{`${children}%`}</Text>
  </Row>
)

/**
 * The pads leave 1064 - 64 = 1000, and the teams take 488 + 12 + 488 = 988. The three tabs share
 * these two team cells, so `teams` needs two entries and not one pair for each tab.
 */
export default prefab(BattleStatView, view => (
  <Popup title="战斗统计" width={1064} pad={[92, 32, 48, 32]} gap={16}>
    <Tabs ref={view.tab} labels={['队伍1', '队伍2', '队伍3']} />
    <Row width={980} align="between">
      <Text ref={view.labRound} />
      <Row gap={28}>
        <Legend color={colors.damage}>输出</Legend>
        <Legend color={colors.heal}>治疗</Legend>
        <Legend color={colors.hurt}>承伤</Legend>
      </Row>
    </Row>
    <Row gap={12} cross="start">
      <Cell of={team} ref={view.teams[0]!} />
      <Cell of={team} ref={view.teams[1]!} />
    </Row>
    <Row gap={32}>
      <Button node={view.btnShare} kind="quiet">
        分享录像
      </Button>
      <Button node={view.btnReplay}>回放录像</Button>
    </Row>
    <CloseHint />
  </Popup>
))
