/*
 * Popup that recommends furniture sets by job: tabs choose the job, and the list shows one large
 * cell for each set. A set cell holds its title, the heroes it suits, a main picture with marks,
 * four further items and its attributes.
 */
import { prefab } from '#engine'
import { JobType } from '#game/base/util/def/Type'
import { FurRecCell } from '#game/play/heroRoom/FurRec/FurRecCell'
import { FurRecView } from '#game/play/heroRoom/FurRec/FurRecView'
import {
  Area,
  Avatar,
  Button,
  Column,
  FullList,
  Image,
  ItemSpot,
  List,
  ListBox,
  Popup,
  Rich,
  Row,
  skin,
  Tabs,
  Text,
} from '#kit'
import { furAttrCell } from '../../heroRoom/attr'

/**
 * HEIGHT is the full step from one set to the next. The visible row is 8 shorter, which makes the
 * gap between sets, and the list is 2 * 520 + 40 = 1080 high, so a strip of the third set shows.
 */
const [WIDTH, HEIGHT] = [912, 520]
/**
 * Three marks and two gaps of 8 come to 172, about the width of the 168 picture above them.
 */
const MARK = 52

/**
 * The attribute grid is 824 wide with 44 on the left, which leaves 44 on the right of the 912.
 */
const set = prefab(FurRecCell, view => (
  <Area width={WIDTH} height={HEIGHT}>
    <Area name="appear" width={WIDTH} height={HEIGHT - 8} add={[skin('row')]}>
      <Text ref={view.labTitle} look="heading" left={28} top={18} />
      <Rich ref={view.labHeroes} size={26} width={WIDTH - 56} left={28} top={66} />
      <Column left={28} top={112} gap={8}>
        <Image ref={view.icon} width={168} height={168} />
        <Row gap={8}>
          <Image ref={view.imgCamp} width={MARK} height={MARK} />
          <Image ref={view.imgJob} width={MARK} height={MARK} />
          <Avatar ref={view.imgHead} width={MARK} />
        </Row>
      </Column>
      <Row left={224} top={128} gap={16}>
        {[0, 1, 2, 3].map(index => (
          <ItemSpot node={view.others[index]} />
        ))}
      </Row>
      <FullList ref={view.attrList} cell={furAttrCell} flow="grid" width={824} gap={8} left={44} bottom={20} />
    </Area>
  </Area>
))

/**
 * Tab labels come from job numbers 1 to 6, so tab position 0 stands for job 1. The title is not
 * fixed here but set through view.labTitle.
 */
export default prefab(FurRecView, view => (
  <Popup title={view.labTitle} width={1040}>
    <Tabs ref={view.tab} labels={[1, 2, 3, 4, 5, 6].map(job => JobType.getName(job)!)} width={WIDTH} />
    <ListBox pad={8}>
      <List ref={view.list} cell={set} width={WIDTH} height={2 * HEIGHT + 40} />
    </ListBox>
    <Button ref={view.btnClose} kind="quiet">
      关闭
    </Button>
  </Popup>
))
