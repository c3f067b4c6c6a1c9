/*
 * Lays out the summoning welfare page: a header, a row of five level signs and a pager of award
 * pages below them. The panel class owns both the signs and the pager through its bound fields,
 * while the award and sign classes drive their own cells. The gift icon in the corner carries its
 * behaviour as an added component and has no field in the panel.
 */
import { prefab, use } from '#engine'
import { ACTHcAwardCell } from '#game/play/activity/heroCall/ACTHcAwardCell'
import { ACTHcPanel } from '#game/play/activity/heroCall/ACTHcPanel'
import { ACTHcSign } from '#game/play/activity/heroCall/ACTHcSign'
import { FgEnterIcon } from '#game/play/flashGift/FgEnterIcon'
import {
  Area,
  Button,
  Cell,
  Column,
  Frame,
  IconButton,
  Image,
  List,
  Pages,
  palette,
  press,
  propCell,
  Rich,
  RoundButton,
  Row,
  skin,
  Text,
} from '#kit'
import { TimeLeft } from '../../activity/parts'

/**
 * Shared by the award cell and the pager so that both have the same size. The panel inside is 840
 * wide, which leaves (1000 - 840) / 2 = 80 free on either side.
 */
const PAGE = { width: 1000, height: 560 }

/**
 * The three buttons have no offsets of their own and share one 264 by 104 area. The cell class has
 * to keep one of them active at a time, or they cover each other.
 */
const award = prefab(ACTHcAwardCell, view => (
  <Area {...PAGE}>
    <Area width={840} height={PAGE.height} add={[skin('panel')]}>
      <Rich ref={view.labGoal} size={34} top={56} centerX={0} />
      <Area width={720} height={190} y={20} add={[skin('list')]}>
        <List
          ref={view.list}
          center={view.center}
          cell={propCell}
          horizontal
          nested
          width={680}
          height={150}
          gap={24}
          pad={19}
        />
      </Area>
      <Area width={264} height={104} bottom={52} centerX={0}>
        <Button node={view.btnGet}>领 取</Button>
        <Button node={view.btnGo} kind="quiet">
          前 往
        </Button>
        <Button node={view.btnGot} disabled>
          已领取
        </Button>
      </Area>
    </Area>
  </Area>
))

/**
 * Distance between the centres of neighbouring signs. The row gap is STEP - 108 = 82, and 108 + 82
 * gives 190 again, so the 108 there must follow the sign's width.
 */
const STEP = 190

/**
 * The track is as long as STEP and shifted by half of it, 95, so it reaches from this sign's
 * centre to the next one's. It comes first so that the glow, the frames and the number are drawn
 * over it.
 */
const sign = prefab(ACTHcSign, view => (
  <Area width={108} height={120} add={[press()]}>
    <Area
      node={view.progress}
      width={STEP}
      height={16}
      x={STEP / 2}
      color={palette.inkFaint}
      add={[skin('whiteRound')]}
    >
      <Area node={view.mask} width={STEP} height={16} color={palette.main} add={[skin('whiteRound')]} />
    </Area>
    <Frame node={view.light} frame="glow" width={170} height={170} />
    <Frame node={view.open} frame="roundQuiet" />
    <Frame node={view.got} frame="round" />
    <Text ref={view.labLevel} look="count" size={36} y={4} />
  </Area>
))

export default prefab(ACTHcPanel, view => (
  <Area width={1080} height={1634} left={0} right={0} top={0} bottom={0}>
    <Image url="img/activity/calls" left={0} right={0} top={-40} height={700} />
    <Column left={36} top={24} cross="start" gap={12}>
      <Text look="title" size={64}>
        召唤福利
      </Text>
      <Text look="count" size={32}>
        达到指定召唤人数领取召唤福利
      </Text>
      <TimeLeft ref={view.labTime} />
    </Column>
    <RoundButton face="help" node={view.btnTip} right={20} top={20} />
    <IconButton icon="img/enter/icon/present_red" right={20} top={140} add={[use(FgEnterIcon)]}>
      限时礼包
    </IconButton>
    <Area left={0} right={0} top={660} bottom={0}>
      <Pages ref={view.pages} page={award} {...PAGE} y={90} />
      <Row gap={STEP - 108} y={-310}>
        {[0, 1, 2, 3, 4].map(index => (
          <Cell of={sign} ref={view.signs[index]!} />
        ))}
      </Row>
    </Area>
  </Area>
))
