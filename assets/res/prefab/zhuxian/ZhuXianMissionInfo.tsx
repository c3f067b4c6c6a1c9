/*
 * Lays out the popup shown for a stage: a cropped backdrop with the boss, its stage and power
 * labels, then the rewards, three lines about passing records, and the buttons. The view fills
 * every ref and controls the boss mark by its node.
 */
import { Mask, prefab, use } from '#engine'
import { ZhuXianMissionInfoView } from '#game/play/zhuXian/ZhuXianMissionInfoView'
import { Area, Button, Column, Heading, Image, itemCell, List, ListBox, Popup, Row, Tag, Text, Veil } from '#kit'

const WIDTH = 848

/**
 * The backdrop's top edge is at 942 - 130 = 812 and the window's at 210, so the picture shows from
 * 602 to 1022 below its top. The boss and labels come after it in order to be drawn over it.
 */
export default prefab(ZhuXianMissionInfoView, view => (
  <Popup title={view.labTitle} close={view.btnClose}>
    <Area width={WIDTH} height={420} add={[use(Mask)]}>
      <Image ref={view.imgBg} width={WIDTH} height={1884} y={-130} />
      <Area y={90}>
        <Image ref={view.boss} scale={0.5} />
      </Area>
      <Veil left={20} top={20}>
        <Text ref={view.labStage} look="onDark" size={32} />
      </Veil>
      <Tag node={view.bossMark} right={24} top={20}>
        BOSS
      </Tag>
      <Veil bottom={16} centerX={0}>
        <Text ref={view.labPower} look="onDark" />
      </Veil>
    </Area>
    <ListBox pad={[16, 16, 20, 16]}>
      <Heading>【通关奖励】</Heading>
      <List ref={view.rewards} cell={itemCell} width={WIDTH - 32} height={148} gap={16} pad={[0, 8]} />
    </ListBox>
    <Row width={WIDTH} align="between">
      <Column gap={8} cross="start">
        <Text ref={view.labFast} size={28} />
        <Text ref={view.labEarly} size={28} />
        <Text ref={view.labLow} size={28} />
      </Column>
      <Button node={view.btnRecord} kind="quiet">
        通关记录
      </Button>
    </Row>
    <Button node={view.btnConfirm}>确定</Button>
  </Popup>
))
