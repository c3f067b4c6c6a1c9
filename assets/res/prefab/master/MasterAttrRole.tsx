/*
 * Lays out the screen for choosing the leader's look: a large model with arrows at its sides, its
 * name and attribute bonus, and a row of skins along the bottom. The list reports a selection, and
 * the view then has handles for the model, name and bonus to bring them in line.
 */
import { prefab } from '#engine'
import { MasterAttrRoleCell } from '#game/play/master/attr/MasterAttrRoleCell'
import { MasterAttrRoleView } from '#game/play/master/attr/MasterAttrRoleView'
import { Area, Effect, Image, List, Panel, press, Screen, skin, Tag, Text, Veil } from '#kit'
import { Turn } from '../../master/parts'

/**
 * The glow lies over the plain row and under the texts. It and the "current" tag are separate
 * nodes, so a skin can be highlighted without being the one in use.
 */
const skinCell = prefab(MasterAttrRoleCell, view => (
  <Area width={232} height={176} add={[press()]}>
    <Area width={232} height={176} add={[skin('row')]} />
    <Area node={view.glow} width={232} height={176} add={[skin('rowOn')]} />
    <Text ref={view.labName} look="heading" size={32} y={20} />
    <Text look="note" y={-32}>
      永久
    </Text>
    <Tag node={view.used} color="#4ea72e" right={-4} top={-10}>
      当前
    </Tag>
  </Area>
))

/**
 * The list is 208 high with a pad of 16 above and below, which leaves exactly the 176 of a skin
 * cell. The panel ends at 16 + 280 = 296 from the bottom, so the bonus veil at 332 clears it by
 * 36; a taller panel needs the veil, shadow and model moved up too.
 */
export default prefab(MasterAttrRoleView, view => (
  <Screen topBar bottomBar title="形象" back={view.btnClose}>
    <Image url="img/city/atlas/shade" width={460} height={100} bottom={400} centerX={0} />
    <Effect ref={view.model} bottom={450} centerX={0} scale={1.3} />
    <Turn node={view.btnLeft} back left={64} bottom={760} />
    <Turn node={view.btnRight} right={64} bottom={760} />
    <Text ref={view.labName} look="heading" size={44} top={24} centerX={0} />
    <Veil node={view.attrNode} bottom={332} centerX={0}>
      <Text ref={view.labAttr} look="onDark" />
    </Veil>
    <Panel left={20} right={20} bottom={16} height={280} flow="free">
      <List
        ref={view.list}
        cell={skinCell}
        select
        horizontal
        gap={16}
        pad={[16, 8]}
        left={36}
        right={36}
        top={32}
        height={208}
      />
    </Panel>
  </Screen>
))
