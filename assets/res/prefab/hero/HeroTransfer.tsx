/*
 * Builds the level transfer popup: the source and target heroes side by side, the rules, a
 * selectable list of heroes and the transfer button. The view receives a container for each of the
 * two heroes and the list for the choice between them.
 */
import { prefab } from '#engine'
import { HeroTransferCell, HeroTransferView } from '#game/play/hero/upLevel/HeroTransferView'
import { Area, Button, Column, Empty, Frame, ItemSpot, List, Popup, Rich, Row, skin, Text } from '#kit'

const WIDTH = 848

/**
 * The mask starts inactive and holds both the veil and the tick, so one switch marks the cell as
 * chosen. It follows the ItemSpot in order to be drawn over the hero.
 */
const heroCell = prefab(HeroTransferCell, view => (
  <Area width={160} height={168}>
    <ItemSpot node={view.ctn} size={160} />
    <Area node={view.mask} active={false} width={160} height={160}>
      <Frame frame="veil" width={154} height={154} opacity={130} />
      <Frame frame="tick" scale={1.4} />
    </Area>
  </Area>
))

/**
 * The question mark comes before view.tarCtn in the same slot, so a hero put there is drawn over
 * it. The rules are a quoted string in braces because their color tags are not valid JSX.
 */
export default prefab(HeroTransferView, view => (
  <Popup title="等级转移" close={view.close} help={view.btnTip}>
    <Row gap={64}>
      <Column gap={12}>
        <Text look="note">操作英雄</Text>
        <ItemSpot node={view.srcCtn} size={186} />
      </Column>
      <Frame frame="arrow" />
      <Column gap={12}>
        <Text look="note">目标英雄</Text>
        <Area width={186} height={186} add={[skin('slot')]}>
          <Text look="faint" size={72}>
            ?
          </Text>
          <ItemSpot node={view.tarCtn} size={186} />
        </Area>
      </Column>
    </Row>
    <Rich look="note" width={WIDTH - 40}>
      {
        '可将<color=#A24F19>等级</c>转移至所选食灵。 只能选择<color=#A24F19>未进阶过</c>的食灵进行转移，所选食灵星数不低于转移者，多出的等级将100%转化为升级材料返还'
      }
    </Rich>
    <Area width={WIDTH} height={520} add={[skin('list')]}>
      <List ref={view.list} cell={heroCell} select gap={4} pad={12} width={WIDTH - 16} height={504} />
      <Empty node={view.none}>什么都没有</Empty>
    </Area>
    <Button node={view.btnTransfer} size="large">
      转移
    </Button>
  </Popup>
))
