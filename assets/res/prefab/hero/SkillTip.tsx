import { prefab } from '#engine'
import { SkillBuffCell, SkillTipView } from '#game/play/hero/skill/SkillTipView'
import { Area, CloseHint, Column, Divider, FullList, Image, ListBox, Popup, Rich, Row, Text } from '#kit'

const WIDTH = 736
const TEXT = WIDTH - 56

const buffCell = prefab(SkillBuffCell, view => (
  <Row width={TEXT} gap={16} cross="start">
    <Image ref={view.icon} width={56} height={56} />
    <Column gap={4} cross="start">
      <Text ref={view.labName} size={26} />
      <Rich ref={view.labDesc} look="note" width={TEXT - 72} />
    </Column>
  </Row>
))

export default prefab(SkillTipView, view => (
  <Popup width={WIDTH + 112}>
    <Row width={WIDTH} gap={24} cross="start">
      <Area width={144} height={144}>
        <Image ref={view.frame} width={144} height={144} />
        <Image ref={view.icon} width={112} height={112} />
      </Area>
      <Column gap={12} cross="start">
        <Row gap={16}>
          <Text ref={view.labName} look="heading" />
          <Text ref={view.labLevel} look="note" />
        </Row>
        <Text ref={view.labType} look="note" />
        <Row gap={24}>
          <Rich ref={view.labCD} look="note" />
          <Rich ref={view.labUnlock} look="note" />
        </Row>
      </Column>
    </Row>
    <ListBox width={WIDTH} pad={[24, 28, 28, 28]} gap={20} cross="start">
      <Rich ref={view.labDesc} width={TEXT} />
      <Column node={view.nextNode} gap={4} cross="start">
        <Text ref={view.labNextLevel} look="heading" size={28} />
        <Rich ref={view.labNext} look="note" width={TEXT} />
      </Column>
      <Column node={view.buffNode} gap={16} cross="start">
        <Divider width={TEXT} />
        <FullList ref={view.buffs} cell={buffCell} flow="column" gap={16} cross="start" />
      </Column>
    </ListBox>
    <Column node={view.noteNode}>
      <Text ref={view.labNote} look="bad" size={26} width={WIDTH} align="center" />
    </Column>
    <CloseHint />
  </Popup>
))
