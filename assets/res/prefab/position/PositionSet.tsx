/*
 * Builds the full-screen page for setting up a team before battle. The upper part carries the
 * header, mode tabs, mission button and the boards of both sides; the lower part carries gear,
 * team tabs, the heroes to pick from and the main buttons. PositionSetView gets the shared cells
 * through refs and coordinates them. The lower part has a fixed height, so extra screen height
 * goes to the boards.
 */
import { prefab } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { PositionItems } from '#game/play/position/items/PositionItems'
import { PositionSetView } from '#game/play/position/PositionSetView'
import { Area, Backdrop, Button, Cell, guideKey, Image, press, RoundButton, Row, skin, Tabs } from '#kit'
import { board } from '../../position/board'
import { gearSlot } from '../../position/gear'
import { heroes } from '../../position/heroes'
import { top } from '../../position/top'
import { wishes } from '../../position/wishes'

/**
 * Three gear slots of one prefab, told apart by the view field each is bound to.
 */
const items = prefab(PositionItems, view => (
  <Row gap={12} pad={[12, 24]} add={[skin('veil')]}>
    <Cell of={gearSlot} ref={view.vehicle} />
    <Cell of={gearSlot} ref={view.hallow} />
    <Cell of={gearSlot} ref={view.halo} />
  </Row>
))

/**
 * Red dots by tab position. There are three entries for four tabs: the last tab, for adjusting,
 * has none.
 */
const dots = [[DotType.SETTING_GROUP1], [DotType.SETTING_GROUP2], [DotType.SETTING_GROUP3]]

/** The heroes to choose from stand near the thumbs; on tall screens the board gets what is more. */
const LOWER = 920

/**
 * Vertical sums to keep in step: the dark panel reaches 200 below the screen but is 200 taller, so
 * its top edge still lies 920 above the bottom. The boards get what lies between 320 and that
 * edge: 680 on a 1920 screen, 1160 on one of 2400. The gear row starts 40 above the edge. Inside
 * the lower part the heroes get 920 - 92 - 140 = 688, with the tabs above and the buttons below
 * them.
 */
export default prefab(PositionSetView, view => (
  <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0}>
    <Backdrop ref={view.imgBg} top={-530} centerX={0} />
    <Area left={0} right={0} bottom={-200} height={LOWER + 200} add={[skin('screen')]} />

    <Cell of={top} ref={view.top} left={0} right={0} top={16} />
    <Tabs ref={view.tabKind} labels={['进攻', '防守']} width={340} left={24} top={184} />
    <Button node={view.btnMission} kind="quiet" size="small" right={16} top={180}>
      关卡信息
    </Button>
    <Cell of={wishes} ref={view.wishes} right={16} top={16} />

    <Area left={0} right={0} top={320} bottom={LOWER}>
      <Area centerX={0} centerY={0}>
        <Cell of={board} ref={view.enemyGroup} />
        <Cell of={board} ref={view.selfGroup} />
      </Area>
    </Area>

    <Area left={0} right={0} bottom={0} height={LOWER}>
      <Row left={24} top={-40} gap={12}>
        <Image ref={view.btnMatrix} width={104} height={104} add={[press()]} />
        <Cell of={items} ref={view.items} />
      </Row>
      <Tabs
        ref={view.tab}
        labels={['一队', '二队', '三队', '调整']}
        dotTypes={dots}
        width={548}
        gap={8}
        right={20}
        top={-8}
      />
      <Area left={0} right={0} top={92} bottom={140}>
        <Cell of={heroes} ref={view.heroes} left={0} right={0} top={0} bottom={0} />
      </Area>
      <RoundButton face="back" node={view.btnBack} left={24} bottom={24} />
      <Row right={24} bottom={20} gap={20}>
        <Button node={view.btnOneKey} kind="quiet">
          一键上阵
        </Button>
        <Button node={view.btnSave} label={view.labSave} width={400} add={[guideKey('bz_chuzhan')]} />
      </Row>
    </Area>
  </Area>
))
