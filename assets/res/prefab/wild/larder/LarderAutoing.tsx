/*
 * Lays out the popup for a running automatic climb: progress figures, the enemies of the wave, the
 * current prizes and the prizes won so far. LarderAutoingView receives the refs and fills them.
 */
import { prefab } from '#engine'
import { LarderAutoingView } from '#game/play/wild/larder/LarderAutoingView'
import { Area, Button, Column, FullList, Heading, Image, itemCell, List, Panel, Popup, Row, Text } from '#kit'
import { wildPrize } from '../../../wild/prize'

/**
 * The list of prizes won and labNone share one 848 by 240 box, so the note stands where the prizes
 * go and the popup keeps its height with or without them.
 */
export default prefab(LarderAutoingView, view => (
  <Popup title="自动挑战" close={view.btnClose} gap={16}>
    <Row gap={20}>
      <Image node={view.gear} url="img/wild/larder/gear" width={72} height={72} />
      <Text look="heading">自动挑战中....</Text>
    </Row>
    <Row gap={40}>
      <Text ref={view.labStart} />
      <Text ref={view.labCurrent} look="good" />
      <Text ref={view.labPassed} />
    </Row>
    <Panel width={848}>
      <Text ref={view.labWave} look="heading" size={30} />
      <FullList ref={view.enemies} cell={itemCell} gap={8} scale={0.9} />
    </Panel>
    <Heading>【当前奖励】</Heading>
    <FullList ref={view.rewards} cell={wildPrize} gap={24} />
    <Heading>【挑战累计奖励】</Heading>
    <Area width={848} height={240}>
      <List ref={view.won} cell={wildPrize} width={848} height={240} gap={10} pad={[0, 4]} />
      <Column node={view.labNone}>
        <Text look="note">第一层还在打，先等等</Text>
      </Column>
    </Area>
    <Button node={view.btnStop}>停止挑战</Button>
  </Popup>
))
