/*
 * Popup that describes one hero: a quality head, then origin, role and specialty as titled
 * sections. The view gets only the texts that change, while the section titles are fixed here.
 */
import { type LayoutNode, prefab } from '#engine'
import { HCHeroTipView } from '#game/play/heroCall/HeroTip/HCHeroTipView'
import { CloseHint, Column, ListBox, Popup, QualityHead, Rich, Text, TIP_WIDTH } from '#kit'

/**
 * Room for text inside the list box, whose side padding is 28 + 28 = 56. Change both together, or
 * long lines will leave the box.
 */
const TEXT = TIP_WIDTH - 56

/**
 * Puts a small heading over whatever it is given, so plain and rich texts can share one section
 * style.
 */
const About = ({ title, children }: { title: string; children: LayoutNode }): LayoutNode => (
  <Column gap={4} cross="start">
    <Text look="heading" size={28}>
      {title}
    </Text>
    {children}
  </Column>
)

/**
 * The extra 112 is the popup's own side padding, 56 on each side.
 */
export default prefab(HCHeroTipView, view => (
  <Popup width={TIP_WIDTH + 112} pad={[64, 56, 64, 56]}>
    <QualityHead view={view} />
    <ListBox width={TIP_WIDTH} pad={[24, 28, 28, 28]} gap={16} cross="start">
      <About title="来历">
        <Rich ref={view.labDesc} width={TEXT} size={28} />
      </About>
      <About title="定位">
        <Text ref={view.labPosition} size={28} />
      </About>
      <About title="专长">
        <Text ref={view.labSpecialty} width={TEXT} size={28} />
      </About>
    </ListBox>
    <CloseHint />
  </Popup>
))
