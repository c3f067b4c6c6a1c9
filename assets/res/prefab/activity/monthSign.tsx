/*
 * Lays out the monthly sign-in page: a header with a count, a bar of cumulative reward boxes and a
 * grid of day cells. The view class fills the list and the bar, while the cell class switches the
 * overlays that show the state of a day.
 */
import { prefab } from '#engine'
import { ActCMonthSignItemCell } from '#game/play/activity/monthSign/ActCMonthSignItemCell'
import { ActCMonthSignView } from '#game/play/activity/monthSign/ActCMonthSignView'
import {
  Area,
  Column,
  Frame,
  Image,
  ItemSpot,
  List,
  ListBox,
  ListRow,
  palette,
  press,
  RedDot,
  Rich,
  RoundButton,
  skin,
  Tag,
  Text,
  Veil,
} from '#kit'
import { BoxBar } from '../../activity/boxes'
import { TimeLeft } from '../../activity/parts'

/**
 * Five cells and four gaps of 8 take 5 * 192 + 4 * 8 = 992, which fits the 1080 - 48 = 1032 left
 * after the margins. A sixth would need 1192.
 */
const CELL = { width: 192, height: 216 }

/**
 * The two backgrounds have the same size and place, so the later one hides the other when both are
 * active. ndAgain and ndNext put their tags at the same spot along the bottom, so the cell class
 * should show at most one of them.
 */
const day = prefab(ActCMonthSignItemCell, view => (
  <ListRow {...CELL} add={[press()]}>
    <Area node={view.ndBg1} {...CELL} add={[skin('row')]} />
    <Area node={view.ndBg2} {...CELL} add={[skin('rowOn')]} />
    <Text ref={view.labDay} look="note" top={14} centerX={0} />
    <ItemSpot node={view.ctx} size={128} top={52} centerX={0} />
    <Area node={view.ndGotted} {...CELL}>
      <Frame frame="veil" width={148} height={140} y={-10} opacity={150} />
      <Frame frame="tick" scale={1.4} y={-10} />
    </Area>
    <Area node={view.ndAgain} {...CELL}>
      <Tag color={palette.mainDeep} bottom={8} centerX={0} scale={0.9}>
        再领一次
      </Tag>
    </Area>
    <Area node={view.ndNext} {...CELL}>
      <Tag ref={view.labNext} color={palette.link} bottom={8} centerX={0} scale={0.9} />
    </Area>
    <RedDot node={view.dot} right={-2} top={-4} />
  </ListRow>
))

/**
 * BoxBar gets the whole view as well as the progress node, so the view must carry the fields that
 * it binds. The words callback turns a step into its caption: 8 becomes 累计8天.
 */
export default prefab(ActCMonthSignView, view => (
  <Area width={1080} height={1634} left={0} right={0} top={0} bottom={0}>
    <Image url="img/activity/sign" left={0} right={0} top={-40} height={420} />
    <Column left={36} top={24} cross="start" gap={12}>
      <Text look="title" size={64}>
        每日签到
      </Text>
      <TimeLeft ref={view.labTime} />
      <Veil>
        <Rich ref={view.rtCount} look="onDark" size={26} />
      </Veil>
    </Column>
    <RoundButton face="help" node={view.btnTip} right={20} top={20} />
    <ListBox flow="free" left={12} right={12} top={486} bottom={12}>
      <List
        ref={view.list}
        cell={day}
        left={12}
        right={12}
        top={10}
        bottom={12}
        gap={[8, 8]}
        pad={[12, 0, 12, 22]}
        renderMax={10}
      />
    </ListBox>
    <BoxBar view={view} bar={view.progress} steps={[8, 16, 24, 30]} words={step => `累计${step}天`} top={264} />
  </Area>
))
