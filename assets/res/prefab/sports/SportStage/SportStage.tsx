/*
 * Lays out the division match screen: the player's model facing a rival's over a race picture, a
 * panel with the current division, stars and tickets, and a row of divisions. The division cells
 * are pressable, as the hint under them says, and show an icon and a name.
 */
import { prefab } from '#engine'
import { DivisionCell, SportStageView } from '#game/play/sports/stage/SportStageView'
import {
  Area,
  Button,
  Cell,
  Clock,
  Effect,
  FullList,
  IconButton,
  Image,
  ownedCell,
  Panel,
  press,
  Row,
  Screen,
  Stars,
  skin,
  Text,
  Veil,
} from '#kit'

/**
 * The highlight is placed first so it stays behind the icon and name; toggling view.here marks a
 * cell without moving anything.
 */
const divisionCell = prefab(DivisionCell, view => (
  <Area width={156} height={184} add={[press()]}>
    <Area node={view.here} left={0} right={0} top={0} bottom={0} add={[skin('rowOn')]} />
    <Image ref={view.icon} width={112} height={112} top={14} centerX={0} />
    <Text ref={view.labName} bottom={16} centerX={0} />
  </Area>
))

/**
 * The negative scaleX mirrors the player's model so that the two fighters face opposite ways.
 * Their parent has no size, so x and y count from its point 392 below the top. The panels are
 * placed by hand: the first ends at 812 + 232 = 1044, and the next starts 24 lower at 1068. Six
 * division cells take 6 × 156 + 5 × 8 = 976 of that panel's 1040; a seventh would need 1140.
 */
export default prefab(SportStageView, view => (
  <Screen title="段位赛" back={view.btnClose} help={view.btnHelp} topBar>
    <Image url="img/sports/race" width={1080} height={900} top={-136} centerX={0} />
    <Clock ref={view.labTime} left={24} top={16} />
    <Area top={392} centerX={0}>
      <Area x={-270} y={-150} scale={1.9} scaleX={-1.9}>
        <Effect ref={view.me} />
      </Area>
      <Area x={270} y={-150} scale={1.9}>
        <Effect ref={view.rival} />
      </Area>
      <Text look="title" size={90} y={0}>
        VS
      </Text>
      <Veil flow="column" x={270} y={-240} width={360} gap={2}>
        <Text ref={view.labRival} look="onDark" width={320} fit align="center" />
        <Text ref={view.labPower} look="count" size={26} />
      </Veil>
      <Button node={view.btnFight} size="large" x={-270} y={-240}>
        挑战
      </Button>
    </Area>
    <Panel flow="free" width={1040} height={232} top={812} centerX={0}>
      <Image ref={view.icon} width={148} height={148} left={40} centerY={2} />
      <Text ref={view.labDivision} look="heading" size={44} left={224} top={44} />
      <Stars stars={view.stars} size={68} left={216} bottom={44} />
      <Row right={44} top={52} gap={12}>
        <Text look="note">今日免费</Text>
        <Text ref={view.labFree} look="number" />
      </Row>
      <Row right={44} bottom={52} gap={12}>
        <Text look="note">挑战券</Text>
        <Cell of={ownedCell} ref={view.coupons} />
      </Row>
    </Panel>
    <Panel width={1040} top={1068} centerX={0} cross="center">
      <FullList ref={view.divisions} cell={divisionCell} gap={8} />
      <Text look="note">点一下段位，看看奖励</Text>
    </Panel>
    <IconButton node={view.btnShop} icon="img/enter/icon/knife-fork_red" bottom={32} centerX={0}>
      试味铺
    </IconButton>
  </Screen>
))
