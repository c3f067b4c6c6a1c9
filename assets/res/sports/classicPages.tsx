/*
 * Lays out four pages of the tournament: the bracket, the guesses, the player's own record and the
 * help tasks. The first three show the same list of fights through Fights and differ in what
 * stands above it and in the words for an empty list. The help page has a level panel over a list
 * of tasks instead.
 */
import { type Fields, type LayoutNode, prefab } from '#engine'
import {
  ClassicBracketPage,
  ClassicGuessPage,
  ClassicHelpPage,
  ClassicRecordPage,
} from '#game/play/sports/classic/ClassicPages'
import { TaskCell } from '#game/play/task/TaskCell'
import { Area, Empty, Image, List, ListBox, Panel, Progress, ScrollTabs, Text } from '#kit'
import { TaskRow } from '../task/row'
import { fightRow } from './fight'

interface FightsProps {
  view: Pick<Fields<ClassicRecordPage>, 'list' | 'none'>
  /**
   * Room for what the page puts above the list: 124 below the tabs, 84 below the line of rules, 24
   * when there is nothing.
   */
  top?: number
  empty: string
}

const Fights = ({ view, top = 24, empty }: FightsProps): LayoutNode => (
  <ListBox flow="free" left={12} right={12} top={top} bottom={16}>
    <List ref={view.list} cell={fightRow} left={28} right={28} top={12} bottom={12} gap={8} pad={[4, 0]} />
    <Empty node={view.none}>{empty}</Empty>
  </ListBox>
)

/**
 * The order matters, as the tabs are known by position: index 0 is the last eight, and from there
 * the index equals the group's number, so 3 is 三组. Nine tabs of 152 need 1368, more than the 960
 * shown, so they scroll.
 */
const groups = ['八强', '一组', '二组', '三组', '四组', '五组', '六组', '七组', '八组']

export const bracketPage = prefab(ClassicBracketPage, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <ScrollTabs ref={view.tab} labels={groups} width={960} tabWidth={152} top={16} centerX={0} />
    <Fights view={view} top={124} empty="还没打到这一轮" />
  </Area>
))

export const guessPage = prefab(ClassicGuessPage, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Text look="note" top={28} centerX={0}>
      每轮最多猜三场，免费，押了不能改。猜中的奖励会寄到邮箱。
    </Text>
    <Fights view={view} top={84} empty="今天没有可以猜的，周二再来" />
  </Area>
))

export const recordPage = prefab(ClassicRecordPage, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Fights view={view} empty="本届没有你的比赛。去资格赛打一季，下一届就有" />
  </Area>
))

const task = prefab(TaskCell, view => <TaskRow view={view} width={1000} height={168} />)

/**
 * The panel ends at 24 + 184 = 208, and the list starts 24 below it.
 */
export const helpPage = prefab(ClassicHelpPage, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Panel flow="free" width={1040} height={184} top={24} centerX={0}>
      <Image ref={view.icon} width={112} height={112} left={40} centerY={2} />
      <Text ref={view.labLevel} look="heading" left={188} top={36} />
      <Progress ref={view.bar} label={view.labExp} width={760} height={38} left={188} bottom={44} />
    </Panel>
    <ListBox flow="free" left={20} right={20} top={232} bottom={16}>
      <List ref={view.list} cell={task} left={20} right={20} top={12} bottom={12} gap={4} pad={[4, 0]} />
    </ListBox>
  </Area>
))
