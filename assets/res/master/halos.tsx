/*
 * Lays out the halo page: the total level at the top, the list of halos down the left side, and a
 * foot panel for the chosen one. The panel holds two layouts in the same space, lockNode with the
 * price and the unlocking button, and unlockNode with level, skills, attributes and the upgrade
 * button. Neither starts inactive, so the view has to show one and hide the other. The same goes
 * for the upgrade button and the text for the highest level. The area of 984 by 480 fills the
 * panel exactly: 560 - 16 leaves 544, less 28 above and 36 below.
 */
import { prefab, use } from '#engine'
import { MasterHaloCell } from '#game/play/master/halo/MasterHaloCell'
import { MasterHaloSkillCell } from '#game/play/master/halo/MasterHaloSkillCell'
import { MasterHaloView } from '#game/play/master/halo/MasterHaloView'
import { MasterSpriteState } from '#game/play/master/MasterSpriteState'
import {
  Area, attrCell, Button, Cell, Column, Frame, FullList, Image, ListBox, ListRow, ownedAndNeededCell, press, RedDot, Rich, RoundButton, Row, skin, Text,
} from '#kit' // biome-ignore format: a list
import { Foot, Way } from './parts'

/**
 * The slightly transparent background comes first, the frame of the chosen halo over it, then icon
 * and name. That frame has no starting state here, so the cell has to switch it for each halo,
 * whereas the red dot stays hidden until something turns it on. The icon ends at 12 + 130 = 142
 * from the top, which leaves 62 for the name.
 */
const haloCell = prefab(MasterHaloCell, view => (
  <ListRow width={172} height={204} add={[press()]}>
    <Area width={172} height={204} opacity={210} add={[skin('row')]} />
    <Area node={view.chosen} width={172} height={204} add={[skin('rowOn')]} />
    <Image ref={view.icon} width={130} height={130} top={12} centerX={0} />
    <Text
      ref={view.labName}
      size={26}
      bottom={20}
      centerX={0}
      add={[use(MasterSpriteState, { colors: ['#a99883', '#5a3620'] }, view.nameState)]}
    />
    <RedDot node={view.dot} active={false} right={0} top={-2} />
  </ListRow>
))

/**
 * Serves both skill lists, the one shown before unlocking and the one after, which differ only in
 * their gap (40 and 16). A change of size here therefore moves both layouts. The press effect is
 * added to the icon alone, so the state text below stays outside it.
 */
const skillCell = prefab(MasterHaloSkillCell, view => (
  <Column gap={4}>
    <Image ref={view.icon} width={100} height={100} add={[press()]} />
    <Text ref={view.labState} look="note" size={24} />
  </Column>
))

/**
 * Pins an element to all four edges of its parent. The page and both layouts of the foot panel
 * take their size this way, so resizing the area of 984 by 480 reaches lockNode and unlockNode
 * without further edits.
 */
const box = { left: 0, right: 0, top: 0, bottom: 0 } as const

/** The leader's halos. */
export default prefab(MasterHaloView, view => (
  <Area {...box}>
    <Column left={48} top={16} gap={8} cross="start">
      <Row gap={12}>
        <Text ref={view.labName} look="title" size={52} />
        <Frame node={view.lockMark} frame="lock" width={52} height={52} />
      </Row>
      <Row pad={[2, 28, 6, 28]} gap={12} add={[skin('currency')]}>
        <Text look="onDark">光环总等级</Text>
        <Text ref={view.labTotal} look="count" size={32} />
      </Row>
    </Column>
    <Column right={36} top={16} gap={16}>
      <RoundButton face="help" node={view.tipBtn} />
      <Way node={view.btnYoke} icon="img/icon/itemlinked-rings_gold">
        光环羁绊
      </Way>
      <Way node={view.btnReborn} icon="img/icon/itemcycle_brown">
        光环重生
      </Way>
    </Column>
    <FullList ref={view.list} cell={haloCell} flow="column" gap={12} left={48} top={168} />
    <Foot>
      <Area width={984} height={480}>
        <Column node={view.lockNode} {...box} align="center" gap={24}>
          <Text look="heading">唤醒之后</Text>
          <FullList ref={view.lockSkills} cell={skillCell} gap={40} />
          <Cell of={ownedAndNeededCell} ref={view.price} />
          <Button node={view.btnUnlock} dot={view.dotUnlock}>
            激活
          </Button>
        </Column>
        <Column node={view.unlockNode} {...box} align="between">
          <Row width={984} align="between">
            <Row gap={16}>
              <Text look="heading">等级</Text>
              <Text ref={view.labLevel} look="number" />
            </Row>
            <FullList ref={view.skills} cell={skillCell} gap={16} />
          </Row>
          <Rich look="note">{'<color=#b8723c>装配光环</color>后全队食灵可获得以下属性加成:'}</Rich>
          <ListBox width={984} flow="free" height={152}>
            <FullList ref={view.attrs} cell={attrCell} flow="grid" width={812} gap={12} centerX={0} centerY={0} />
          </ListBox>
          <Area width={264} height={104}>
            <Button node={view.btnUpgrade} dot={view.dotUpgrade}>
              升级
            </Button>
            <Text node={view.fullNode} look="good">
              已满级
            </Text>
          </Area>
        </Column>
      </Area>
    </Foot>
  </Area>
))
