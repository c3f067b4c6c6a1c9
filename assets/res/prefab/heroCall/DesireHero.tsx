/*
 * Lays out the popup for choosing wished characters: the rule, three slots, a list of candidates
 * with a filter, and a confirm button. HCDesireHeroView ties the slots to the list.
 */
import { prefab } from '#engine'
import { HCDesireHeroView } from '#game/play/heroCall/DesireHero/HCDesireHeroView'
import { Area, Button, Cell, Frame, List, ListBox, Popup, press, Rich, Row, skin, Text } from '#kit'
import { HeroFilterBar } from '../../hero/filter'
import { choiceCell } from '../../heroCall/choice'
import { wishCell } from '../../heroCall/wish'

const WIDTH = 904

/**
 * A slot's button and its wish cell share an index, so btnDesires[1] holds cells[1]. The cell lies
 * over the plus and hides it once filled. The box has a free flow because the list is placed by
 * its edges, 8 from each.
 */
export default prefab(HCDesireHeroView, view => (
  <Popup title="心愿食灵" close={view.btnClose} width={1048} gap={16}>
    <Rich look="note" width={WIDTH}>
      {
        '抽中5星食灵时获得心愿食灵的总概率提升至<color=#A14F19>30%</color>（获得5星食灵的总概率不变），<color=#A14F19>每日每一系</color>最多选择<color=#A14F19>1</color>名食灵作为心愿食灵，各生效<color=#A14F19>1</color>次'
      }
    </Rich>
    <Row gap={48} pad={[8, 0]}>
      {[0, 1, 2].map(slot => (
        <Area node={view.btnDesires[slot]} width={156} height={156} add={[skin('slot'), press(undefined, 1.06)]}>
          <Frame frame="plus" width={60} height={62} />
          <Cell of={wishCell} ref={view.cells[slot]} />
        </Area>
      ))}
    </Row>
    <ListBox width={WIDTH} height={720} flow="free">
      <List ref={view.list} cell={choiceCell} gap={16} pad={[16, 16]} left={8} right={8} top={8} bottom={8} />
    </ListBox>
    <HeroFilterBar ref={view.filter} scale={0.94} />
    <Text look="note">长按可查看食灵详情</Text>
    <Button node={view.btnConfirm}>确定</Button>
  </Popup>
))
