/*
 * Lays out the full-screen celebration of a new leader level. A backdrop lies at the back; in
 * front of it a column holds the model under its title, the old and new level, the rewards and the
 * functions just unlocked. The view fills the lists and can hide the unlock block with its
 * caption.
 */
import { prefab } from '#engine'
import { MasterLevelUpCell } from '#game/play/master/MasterLevelUpCell'
import { MasterLevelUpView } from '#game/play/master/MasterLevelUpView'
import {
  Area,
  Backdrop,
  CloseHint,
  Column,
  Effect,
  FullList,
  Image,
  itemCell,
  palette,
  press,
  Row,
  skin,
  Text,
  Title,
} from '#kit'
import { Rise } from '../../master/parts'

/**
 * The dark plate is a child of its own, so its opacity of 190 does not fade the icon and texts.
 * Six cells with gaps of 12 take 6 * 164 + 5 * 12 = 1044 of the grid's 1056, so a seventh wraps to
 * the next row.
 */
const unlockCell = prefab(MasterLevelUpCell, view => (
  <Area width={164} height={180} add={[press()]}>
    <Area left={0} right={0} top={0} bottom={0} color={palette.woodDeep} opacity={190} add={[skin('whiteRound')]} />
    <Image ref={view.icon} width={88} height={88} top={12} centerX={0} />
    <Text ref={view.labName} look="count" size={26} top={102} centerX={0} />
    <Text ref={view.labState} look="onDark" size={22} bottom={12} centerX={0} />
  </Area>
))

/**
 * Order decides what covers what: rays and shadow come before the model, and the empty effects
 * area comes before the title, so whatever the view puts there plays behind the words. The
 * backdrop is kept in its own node outside the column and does not move with it.
 */
export default prefab(MasterLevelUpView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Area node={view.bg} left={0} right={0} top={0} bottom={0}>
      <Backdrop url="img/battle/win" />
    </Area>
    <Column width={1000} gap={24} centerX={0} centerY={-40}>
      <Area width={640} height={760}>
        <Effect url="ui/common/rays" y={-40} />
        <Image url="img/city/atlas/shade" width={360} height={80} bottom={10} centerX={0} />
        <Effect url="ui/common/confetti" y={120} />
        <Effect ref={view.model} bottom={50} centerX={0} scale={0.92} />
        <Area top={12} centerX={0}>
          <Area node={view.effects} />
          <Title node={view.title} title="恭喜升级" width={620} />
        </Area>
      </Area>
      <Row pad={[8, 48, 12, 48]} add={[skin('popup')]}>
        <Rise from={view.labOldLevel} to={view.labNewLevel} />
      </Row>
      <FullList ref={view.rewards} cell={itemCell} gap={16} />
      <Column node={view.unlockNode} gap={16}>
        <Text look="title" size={36}>
          功能解锁
        </Text>
        <FullList ref={view.unlocks} cell={unlockCell} flow="grid" width={1056} gap={12} align="center" />
      </Column>
    </Column>
    <CloseHint bottom={64} />
  </Area>
))
