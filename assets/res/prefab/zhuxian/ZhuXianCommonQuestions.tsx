/*
 * Shows a fixed page of questions and answers, one card for each pair, stacked from the top. The
 * view gets no nodes, since the texts are all written here.
 */
import { type LayoutNode, prefab } from '#engine'
import { ZhuXianCommonQuestions } from '#game/play/zhuXian/strategy/ZhuXianCommonQuestions'
import { Area, Card, Column, Text } from '#kit'
import { guide } from '../../zhuxian/fold'

/**
 * Each entry is a question followed by its answer; the page unpacks them by position.
 */
const questions = [
  ['打不过怎么办？', '先看看食灵有没有吃饱：升级、进阶、换上新装备。再看看阵营，水怕土，火怕水，人怕饿。'],
  ['挂机收益会满吗？', '锅就那么大，满了就不往里添了。VIP等级越高，锅越大。睡前端一次，醒来再端一次。'],
  ['应该先培养谁？', '先喂饱六个，别给所有人都尝一口。等级可以转移，饭不会白吃。'],
  ['重复的食灵有什么用？', '升星要用。请温柔地告诉他们，这叫“团聚”。'],
  ['每天必做什么？', '日常副本扫一遍，任务箱子开完，给好友送份小菜。剩下的时间，去看看云。'],
  ['馒头真的会说话吗？', '会。而且他在听。'],
] as const

/**
 * The answer wraps at the card's width less 72, the 36 of padding on both sides.
 */
const Answer = ({ question, children }: { question: string; children: string }): LayoutNode => (
  <Card flow="column" width={guide.width} gap={10} pad={[20, 36, 26, 36]} cross="start">
    <Text look="heading" size={30}>
      {question}
    </Text>
    <Text look="note" width={guide.width - 72}>
      {children}
    </Text>
  </Card>
)

/**
 * Nothing here scrolls, so all cards must fit into guide.height.
 */
export default prefab(ZhuXianCommonQuestions, () => (
  <Area width={guide.width} height={guide.height}>
    <Column top={0} gap={12}>
      {questions.map(([question, answer]) => (
        <Answer question={question}>{answer}</Answer>
      ))}
    </Column>
  </Area>
))
