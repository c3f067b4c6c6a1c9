/*
 * Draws a popup of daily tasks from a fixed list, with no component behind it. Each task becomes a
 * card whose look follows from its numbers alone. The bar above stands at 0.6 of 100, so the
 * chests at 20 and 40 look opened, while the one at 60 does not, as a step must lie below the
 * progress.
 */
import { prefab } from '#engine'
import { Area, Button, Card, Column, ListBox, Milestones, Popup, Progress, Row, TabFace, Text } from '#kit'
import { icons } from './icons'
import { Slot } from './Slot'

/**
 * `done` outranks the count: 1 of 1 shows the note, 3 of 3 lights the card and offers the reward,
 * 2 of 5 fills the bar to 0.4 and offers the way there. `need` divides, so keep it above 0.
 */
const tasks = [
  { title: '完成3次日常采购', have: 3, need: 3, done: false },
  { title: '升级任意食灵5次', have: 2, need: 5, done: false },
  { title: '在竞技场挑战2次', have: 0, need: 2, done: false },
  { title: '登录游戏', have: 1, need: 1, done: true },
]

/** A list of tasks with rewards, as a popup. */
export default prefab(null, () => (
  <Popup title="每日任务" close={{}}>
    <Row gap={12}>
      <TabFace selected width={264}>
        每日
      </TabFace>
      <TabFace width={264}>每周</TabFace>
      <TabFace width={264}>成就</TabFace>
    </Row>
    <Column gap={4} width={840}>
      <Row gap={8}>
        <Text look="note">今日活跃度</Text>
        <Text look="number">60</Text>
      </Row>
      <Milestones width={700} progress={0.6} steps={[20, 40, 60, 80, 100]} />
    </Column>
    <ListBox width={848} height={832} gap={4}>
      {tasks.map(({ title, have, need, done }) => (
        <Card on={have >= need && !done} width={816} height={196} align="between">
          <Slot quality={3} icon={icons.gold} size={128}>
            500
          </Slot>
          <Column cross="start" gap={12} width={392}>
            <Text width={392} fit>
              {title}
            </Text>
            <Progress width={376} progress={have / need}>{`${have}/${need}`}</Progress>
          </Column>
          <Area width={184} height={104}>
            {done ? (
              <Text look="note">已领取</Text>
            ) : have >= need ? (
              <Button size="small">领取</Button>
            ) : (
              <Button size="small" kind="quiet">
                前往
              </Button>
            )}
          </Area>
        </Card>
      ))}
    </ListBox>
  </Popup>
))
