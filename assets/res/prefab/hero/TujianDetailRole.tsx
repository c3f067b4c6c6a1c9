/*
 * Lays out the looks page of the character window: a sideways list of skins, a reward row that can
 * be pressed, and three buttons. TujianDetailRoleView drives the list, whose cells are built from
 * skinCell.
 */
import { prefab } from '#engine'
import { TujianDetailRoleCell, TujianDetailRoleView } from '#game/play/hero/tujian/TujianDetailRoleView'
import { Area, Button, Column, Image, ItemSpot, List, press, Row, skin, Text } from '#kit'
import { atlasFoot } from '../../hero/atlas'

/**
 * Four cells of 228 with three gaps of 16 take 960, so a fifth, starting at 976, has to be
 * scrolled into view.
 */
const WIDTH = 984

/**
 * The lit plate starts inactive and has no ref in the view, so its name is the handle left for
 * finding it; keep the name as it is. It comes after the plain plate and before the picture and
 * texts, so it covers the one and not the others.
 */
const skinCell = prefab(TujianDetailRoleCell, view => (
  <Area width={228} height={316} add={[press()]}>
    <Area left={0} right={0} top={0} bottom={0} add={[skin('row')]} />
    <Area name="select" active={false} left={0} right={0} top={0} bottom={0} add={[skin('rowOn')]} />
    <Image ref={view.icon} width={174} height={220} top={12} centerX={0} />
    <Text ref={view.labName} size={26} width={208} fit align="center" bottom={48} centerX={0} />
    <Text ref={view.labDesc} look="small" width={208} fit align="center" bottom={18} centerX={0} />
  </Area>
))

/** A page of an atlas card's window. */
export default prefab(TujianDetailRoleView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Column node={view.content} width={WIDTH} height={atlasFoot} pad={[32, 0, 40, 0]} align="between">
      <List ref={view.list} cell={skinCell} select horizontal width={WIDTH} height={320} gap={16} />
      <Row node={view.btnReward} gap={20} pad={[16, 40, 20, 24]} add={[skin('rowOn'), press()]}>
        <ItemSpot node={view.ctn} size={112} />
        <Text look="heading">点击领取</Text>
      </Row>
      <Row gap={24}>
        <Button node={view.btnArchives} kind="quiet">
          档案
        </Button>
        <Button node={view.btnSkin} kind="quiet">
          皮肤
        </Button>
        <Button node={view.btnShare} kind="quiet">
          分享
        </Button>
      </Row>
    </Column>
  </Area>
))
