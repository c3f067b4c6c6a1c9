/*
 * Builds the window for choosing a talent: a selectable list, the details of the selected talent
 * and a confirm button. The list and its empty notice share one area. The heading and the details
 * hang under view.detail, so one switch shows or hides both.
 */
import { prefab } from '#engine'
import { HeroTalentOnCell, HeroTalentOnView } from '#game/play/hero/talent/HeroTalentOnView'
import {
  Area, Button, Column, Empty, Frame, Heading, Image, List, ListBox, Popup, press, Rich, skin, Tag, Text,
} from '#kit' // biome-ignore format: a list

const WIDTH = 848

/**
 * The select area has a name but no ref, so the name is its handle: keep it. It starts inactive
 * and comes first, which puts the highlight behind the icon. The veil and the lock share the
 * view.lock node and so appear together.
 */
const talentCell = prefab(HeroTalentOnCell, view => (
  <Area width={192} height={204} add={[press()]}>
    <Area name="select" active={false} left={0} right={0} top={0} bottom={0} add={[skin('rowOn')]} />
    <Image ref={view.icon} width={124} height={124} top={16} centerX={0} />
    <Area node={view.lock} width={124} height={124} top={16} centerX={0}>
      <Frame frame="veil" width={124} height={124} opacity={150} />
      <Frame frame="lock" />
    </Area>
    <Tag node={view.worn} color="#4ea72e" left={4} top={4}>
      穿戴中
    </Tag>
    <Text ref={view.labName} size={24} width={176} fit align="center" bottom={16} centerX={0} />
  </Area>
))

/**
 * The list is 816 wide; four cells of 192 with three gaps of 8 take 792, so a fifth would not fit.
 */
export default prefab(HeroTalentOnView, view => (
  <Popup title="天赋装配" close={view.btnClose}>
    <Heading>可选天赋</Heading>
    <Area width={WIDTH} height={456} add={[skin('list')]}>
      <List ref={view.list} cell={talentCell} select width={WIDTH - 32} height={432} gap={8} pad={4} />
      <Empty node={view.none}>什么都没有</Empty>
    </Area>
    <Column node={view.detail} gap={16}>
      <Heading>选中天赋</Heading>
      <ListBox width={WIDTH} height={232} flow="row" pad={24} gap={24} cross="start">
        <Image ref={view.icon} width={124} height={124} />
        <Column gap={8} cross="start">
          <Text ref={view.labName} look="heading" />
          <Rich ref={view.labDesc} width={WIDTH - 200} />
        </Column>
      </ListBox>
    </Column>
    <Button ref={view.sure}>确认选择</Button>
  </Popup>
))
