/*
 * Lets the player choose which hero, in which skin, greets visitors in town. The large model fills
 * the upper part of the screen, with names, camp and job in the corner; the panel below holds a
 * camp filter, the hero grid, the skins and the confirming button. SwitchCoverView receives both
 * lists and the filter, while each list builds its entries from one of the two cell prefabs here.
 */
import { prefab } from '#engine'
import { SwitchCoverHeroCell, SwitchCoverSkinCell } from '#game/play/city/SwitchCoverCells'
import { SwitchCoverView } from '#game/play/city/SwitchCoverView'
import { Area, Button, campNames, Frame, Image, List, Panel, RoundButton, Row, skin, Tabs, Tag, Text } from '#kit'
import { feet, still } from '../../city/parts'

const SIZE = 150

/**
 * The 122-unit icon leaves a rim of 9 units of the 140-unit quality picture visible on every side.
 * The lock and the in-use tag are both built active, so the cell class has to set each of them for
 * every hero.
 */
const heroCell = prefab(SwitchCoverHeroCell, view => (
  <Area width={SIZE} height={SIZE}>
    <Area name="appear" width={SIZE} height={SIZE}>
      <Image ref={view.quality} width={140} height={140} />
      <Image ref={view.icon} width={122} height={122} />
      <Image ref={view.camp} width={40} height={40} left={6} top={6} />
      <Frame node={view.lock} frame="lock" width={48} height={52} right={6} bottom={8} />
      <Tag node={view.inUse} color="#4ea72e" bottom={4} centerX={0} scale={0.9}>
        迎宾中
      </Tag>
    </Area>
    <Area name="select" active={false} width={SIZE + 4} height={SIZE + 4} add={[skin('img/city/atlas/chosen')]} />
  </Area>
))

/**
 * Here the selected background must come before the texts: it has the full size of the cell and
 * would hide the name if it were drawn last, as the hero cell's thin frame is.
 */
const skinCell = prefab(SwitchCoverSkinCell, view => (
  <Area width={200} height={72} add={[skin('tabOff')]}>
    <Area name="select" active={false} width={200} height={72} add={[skin('tabOn')]} />
    <Text ref={view.labName} width={168} fit align="center" y={2} />
    <Tag node={view.inUse} color="#4ea72e" top={-14} right={-8} scale={0.8}>
      迎宾中
    </Tag>
    <Frame node={view.lock} frame="lock" width={36} height={40} right={8} />
  </Area>
))

/**
 * The first camp name is dropped and replaced by the label for all heroes. Filter index 0
 * therefore means no restriction, and any other index i still matches campNames[i]. The character
 * stands 170 units higher than in town to make room for the panel.
 */
export default prefab(SwitchCoverView, view => (
  <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0}>
    <Area add={still(view.modelBg)} />
    <Area y={feet + 170}>
      <Image url="img/city/atlas/shade" width={420} height={90} />
      <Area scale={1.1} add={still(view.model)} />
    </Area>

    <RoundButton face="back" node={view.close} left={20} top={28} />
    <Area left={136} top={24} width={420} height={110} add={[skin('veil')]}>
      <Text ref={view.labName} look="title" size={44} left={28} top={6} />
      <Text ref={view.labName1} look="onDark" size={26} left={30} top={66} />
      <Image ref={view.camp} width={56} height={56} right={80} centerY={0} />
      <Image ref={view.job} width={56} height={56} right={16} centerY={0} />
    </Area>

    <Panel left={12} right={12} bottom={20} pad={[24, 24, 32, 24]} gap={16}>
      <Tabs ref={view.filter} labels={['全部', ...campNames.slice(1)]} width={1000} gap={8} />
      <List ref={view.listHero} cell={heroCell} select width={1000} height={400} gap={[16, 12]} pad={[4, 10]} />
      <Row gap={24}>
        <Area node={view.skinPanel} width={660} height={84}>
          <List
            ref={view.listSkin}
            center={view.skinSize}
            cell={skinCell}
            select
            horizontal
            width={660}
            height={84}
            gap={12}
            pad={[6, 6]}
          />
        </Area>
        <Button ref={view.sure} size="large">
          请来迎宾
        </Button>
      </Row>
    </Panel>
  </Area>
))
