/*
 * Lays out the level popup: upgrade conditions on top, then the gains as two rich texts and a
 * preview list of missions. The condition block, the max-level text, the preview box and the link
 * to the full list are separate nodes, so the view can switch them one by one.
 */
import { prefab } from '#engine'
import { LevelCondition, ManorTeahouseLvView } from '#game/play/manor/teahouse/ManorTeahouseLvView'
import { Area, Button, Cell, Column, Heading, Image, List, ListBox, Popup, Progress, Rich, Text } from '#kit'
import { missionCell, missionSize } from '../../../manor/mission'

const WIDTH = missionSize.width

/**
 * One condition line. In a width of 800 the tip starts at 80 and the bar, 340 wide from the right,
 * starts at 460, so a tip longer than 380 would run under the bar.
 */
const condition = prefab(LevelCondition, view => (
  <Area width={800} height={72}>
    <Image ref={view.lv} width={64} height={64} left={0} centerY={0} />
    <Text ref={view.tip} left={80} centerY={0} />
    <Progress ref={view.progress} label={view.num} width={340} right={0} centerY={0} />
  </Area>
))

/**
 * Three condition cells are built here, so view.conditions needs an entry at 0, 1 and 2; the "!"
 * only quiets the type checker and checks nothing at run time.
 */
export default prefab(ManorTeahouseLvView, view => (
  <Popup title={view.lv} close={view.btnClose} width={1072} pad={[96, 24, 48, 24]}>
    <Heading>升级条件:</Heading>
    <Column node={view.proList} gap={8}>
      {[0, 1, 2].map(index => (
        <Cell of={condition} ref={view.conditions[index]!} />
      ))}
    </Column>
    <Text node={view.max} look="good">
      已满级~
    </Text>
    <Heading>升级收益：</Heading>
    <Rich ref={view.tip} size={26} />
    <Rich ref={view.tip1} size={26} />
    <ListBox node={view.preview} flow="free" width={WIDTH + 16} height={600}>
      <List ref={view.list} cell={missionCell} width={WIDTH + 16} height={584} gap={8} pad={8} />
    </ListBox>
    <Button node={view.openAll} kind="quiet" size="small" width={220}>
      {'查看全部>'}
    </Button>
  </Popup>
))
