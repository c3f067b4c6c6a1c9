/*
 * Fills three kinds of list and a row of chests with sample data, to show how data, cells and
 * prefabs fit together. A cell class copies its `data` into labels, and the prefab below it builds
 * the nodes and hands them to the class through `view`. `ListSamples` gets its lists and chests
 * the same way, then gives them their contents in `start`. Touching a guest sends an event from
 * the list's node, which ends in the label above the list.
 */
import { Component, type Label, type Node, prefab, TouchType } from '#engine'
import type { BoxPrize } from '#game/base/ui/comp/BoxPrize'
import { riseIn } from '#game/base/ui/comp/entrance'
import type { FoldList as FoldListPart } from '#game/base/ui/comp/FoldList'
import { FoldListCell } from '#game/base/ui/comp/FoldListCell'
import { FoldListData } from '#game/base/ui/comp/FoldListData'
import type { FullList as FullListPart } from '#game/base/ui/comp/FullList'
import type { List as ListPart } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { Area, Column, FoldList, Frame, FullList, List, ListBox, Panel, PrizeBox, Row, skin, Text } from '#kit'

interface Guest {
  name: string
  dishes: number
}

class GuestCell extends ListCell<Guest> {
  labPlace!: Label
  labName!: Label
  labDishes!: Label

  updateData(): void {
    const { name, dishes } = this.data
    this.labPlace.string = `${this.index + 1}`
    this.labName.string = name
    this.labDishes.string = `${dishes}道菜`
  }

  appear(delay: number): void {
    riseIn(this, delay)
  }
}

/**
 * The inner layers are marked by name, "appear" and "select", and not by a ref, so `GuestCell` has
 * no fields for them; keep the names when the row is rebuilt. The tick starts hidden.
 */
const GuestRow = prefab(GuestCell, view => (
  <Area width={936} height={100}>
    <Area name="appear" width={936} height={100} add={[skin('row')]}>
      <Text ref={view.labPlace} look="heading" width={130} align="center" left={20} />
      <Text ref={view.labName} left={170} />
      <Text ref={view.labDishes} look="note" right={40} />
    </Area>
    <Area name="select" active={false} width={936} height={100}>
      <Frame frame="tick" right={230} />
    </Area>
  </Area>
))

interface Question {
  title: string
  answer: string
}

class QuestionData extends FoldListData<Question> {
  getSize(): number {
    // Both numbers come from `QuestionRow`: the head is 88 high, and the answer begins 70 below
    // the top and is 130 high, so an open cell ends at 70 + 130 = 200. Change them together.
    return this.fold ? 88 : 200
  }
}

class QuestionCell extends FoldListCell<QuestionData> {
  labTitle!: Label
  labAnswer!: Label
  answer!: Node
  mark!: Node
  head!: Node

  onLoad(): void {
    // Listens on the head alone, so that touching the open answer does not fold it.
    this.head.on(TouchType.End, this.onClickFold, this)
  }

  updateData(): void {
    this.labTitle.string = this.data.data.title
    this.labAnswer.string = this.data.data.answer
    // The fold belongs to the data, not to the cell, so the look has to be set again whenever the
    // cell gets another question.
    this.updateFold()
  }

  updateFold(): void {
    this.answer.active = !this.data.fold
    this.mark.angle = this.data.fold ? 0 : -90
  }
}

/**
 * Anchored at the top, so that an opening cell grows downwards and its head stays put. The answer
 * comes before the head to be drawn beneath it: they overlap by 88 - 70 = 18, which the text
 * clears by starting at 34.
 */
const QuestionRow = prefab(QuestionCell, view => (
  <Area width={936} height={88} anchorY={1}>
    <Area node={view.answer} width={916} height={130} anchorY={1} y={-70} color="#fbe6c4" add={[skin('whiteRound')]}>
      <Text ref={view.labAnswer} look="note" width={860} height={84} top={34} centerX={0} />
    </Area>
    <Area node={view.head} width={936} height={88} anchorY={1} add={[skin('row')]}>
      <Text ref={view.labTitle} left={32} centerY={2} />
      <Frame node={view.mark} frame="arrow" scale={0.5} right={8} centerY={2} />
    </Area>
  </Area>
))

class DotCell extends ListCell<number> {
  lab!: Label

  updateData(): void {
    this.lab.string = `第${this.data}天`
  }
}

const Dot = prefab(DotCell, view => (
  <Area width={110} height={56} add={[skin('veil')]}>
    <Text ref={view.lab} look="count" size={24} />
    <Area name="select" active={false} width={110} height={56}>
      <Frame frame="redDot" scale={0.7} right={-8} top={-8} />
    </Area>
  </Area>
))

/** Every kind of list, filled. */
export class ListSamples extends Component {
  list!: ListPart<Guest>
  folds!: FoldListPart<QuestionData>
  days!: FullListPart<number>
  boxes!: BoxPrize[]
  labChosen!: Label

  start(): void {
    // Steps of 37 modulo 100 give 0, 37, 74, 11 and so on: mixed numbers that repeat only after
    // 100 guests.
    const guests = Array.from({ length: 10_000 }, (_, i) => ({ name: `客人${i + 1}号`, dishes: (i * 37) % 100 }))
    this.list.datas = guests
    this.list.appearCell()
    this.list.node.on('uiCellClick', (index: number, guest: Guest) => {
      this.labChosen.string = `第${index + 1}位：${guest.name}`
    })
    this.folds.datas = QUESTIONS.map(([title, answer]) => new QuestionData({ title, answer }))
    this.folds.unFold(1)
    this.days.datas = [1, 2, 3, 4, 5]
    // An index, not a day: 2 picks the third entry, day 3.
    this.days.selectIndex = 2
    // The place in the row doubles as the state: the first chest waits, the second is ready, the
    // third is opened.
    for (const [state, box] of this.boxes.entries()) box.state = state
  }
}

/**
 * Pairs of title and answer; `as const` keeps them tuples, so `start` can take them apart as two
 * strings. It may stand below the class because `start` runs after the module has loaded.
 */
const QUESTIONS = [
  ['怎样升级伙伴？', '在伙伴界面点“升级”，消耗经验和金币。等级越高，做出的菜越有力量。'],
  ['体力用完了怎么办？', '体力会慢慢恢复，每天中午和晚上还可以领取一顿免费的大餐。'],
  ['碎片有什么用？', '集齐同一位伙伴的碎片就能请他加入，多余的碎片可以用来升星。'],
  ['怎样加入公会？', '等级达到要求后，在主城点“公会”，选择喜欢的公会并申请。'],
  ['换手机会丢失进度吗？', '不会，进度存在服务器上，用同一个账号登录就能继续。'],
] as const

export default prefab(ListSamples, view => (
  <Area width={1080} height={1920} add={[skin('screen')]}>
    <Column gap={20}>
      <Row gap={24}>
        <FullList ref={view.days} cell={Dot} select gap={12} />
        {[0, 1, 2].map(i => (
          <PrizeBox ref={view.boxes[i]!} />
        ))}
      </Row>
      <Panel>
        <Text ref={view.labChosen} look="heading">
          一万位客人
        </Text>
        <ListBox>
          <List ref={view.list} cell={GuestRow} select arrow width={936} height={880} />
        </ListBox>
      </Panel>
      <Panel>
        <ListBox>
          <FoldList ref={view.folds} cell={QuestionRow} width={936} height={420} />
        </ListBox>
      </Panel>
    </Column>
  </Area>
))
