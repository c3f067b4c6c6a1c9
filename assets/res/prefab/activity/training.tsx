/*
 * Lays out the seven-day training page with day tabs, group tabs, a list of missions and a bar of
 * reward boxes. The chosen day and group decide through the view class what the list shows. Locked
 * days are drawn as covers over their tabs.
 */
import { prefab } from '#engine'
import { ACTMiMainCell } from '#game/play/activity/training/ACTMiMainCell'
import { ACTMiPanel } from '#game/play/activity/training/ACTMiPanel'
import {
  Area,
  Column,
  Frame,
  Image,
  List,
  ListBox,
  NamedTabs,
  PayButton,
  RoundButton,
  Row,
  skin,
  Tabs,
  Text,
} from '#kit'
import { BoxBar } from '../../activity/boxes'
import { MissionRow } from '../../activity/missions'
import { TimeLeft } from '../../activity/parts'

/**
 * The pay button and the sold-out text are handed to MissionRow as children, beside the nodes that
 * the row binds itself.
 */
const line = prefab(ACTMiMainCell, view => (
  <MissionRow view={view} progress={view.labProgress}>
    <PayButton ref={view.btnBuy} />
    <Text node={view.soldOut} look="faint">
      已售罄
    </Text>
  </MissionRow>
))

/**
 * Used for the tabs and for the covers, so both show the same words and the count of seven stays
 * equal.
 */
const days = ['第一天', '第二天', '第三天', '第四天', '第五天', '第六天', '第七天']
/**
 * Seven tabs and six gaps of 6 take 7 * 142 + 6 * 6 = 1030. With 25 on the left, that leaves 1080
 * - 1055 = 25 on the right.
 */
const TAB = { width: 142, height: 80 }

/**
 * The row of covers repeats the gap, top and left of the day tabs, so cover i lies exactly on tab
 * i; change these values in both places. The outer area holds the slot's size, and the cover
 * inside it is the node that the view shows or hides.
 */
export default prefab(ACTMiPanel, view => (
  <Area width={1080} height={1634} left={0} right={0} top={0} bottom={0}>
    <Image url="img/activity/training" left={0} right={0} top={-40} height={420} />
    <Column left={36} top={24} cross="start" gap={12}>
      <Text look="title" size={64}>
        开服特训
      </Text>
      <TimeLeft ref={view.labTime} />
    </Column>
    <RoundButton face="help" node={view.btnTip} right={20} top={20} />
    <Tabs ref={view.dayTab} labels={days} dots={view.dayDots} tabWidth={TAB.width} gap={6} top={494} left={25} />
    <Row gap={6} top={494} left={25}>
      {days.map((day, index) => (
        <Area {...TAB}>
          <Area node={view.covers[index]!} {...TAB} add={[skin('tabOff')]}>
            <Text look="faint" size={26} y={2}>
              {day}
            </Text>
            <Frame frame="lock" scale={0.5} right={-6} top={-10} />
          </Area>
        </Area>
      ))}
    </Row>
    <NamedTabs ref={view.groupTab} tabWidth={260} top={590} centerX={0} />
    <ListBox flow="free" left={12} right={12} top={684} bottom={12}>
      <List ref={view.list} cell={line} left={12} right={12} top={10} bottom={12} gap={14} pad={[14, 0, 14, 12]} />
    </ListBox>
    <BoxBar view={view} bar={view.bar} steps={[20, 40, 60, 80, 100]} top={264} />
  </Area>
))
