/*
 * Lays out the hero development screen around one model: backdrop and model behind, name, stars
 * and power above, and a lower panel with the tabs for levelling, stars and talent. The three
 * pages are included prefabs whose views are handed to the main view, so it can reach them
 * directly. Next to the tabs stand ways to other screens, which are no pages and do not follow the
 * tab. Heights hang on the shared developFloor and developFoot, so the model, the arrows and the
 * panel move together when those change.
 */
import { Include, type LayoutNode, type Node, prefab, type Sink, use } from '#engine'
import { HCUIAniScaleBig } from '#game/base/ui/comp/HCUIAniScaleBig'
import { PageTouch } from '#game/base/ui/comp/PageTouch'
import { HeroDevelopView } from '#game/play/hero/HeroDevelopView'
import {
  Area,
  Backdrop,
  Column,
  Effect,
  Frame,
  Image,
  press,
  RedDot,
  RoundButton,
  Row,
  skin,
  TabPages,
  Tabs,
  Text,
} from '#kit'
import { developFloor, developFoot } from '../../hero/develop'
import HeroTalent from './HeroTalent'
import HeroUpLevel from './HeroUpLevel'
import HeroUpStar from './HeroUpStar'

/** Leads away from the screen; it stands beside the tabs. */
const Way = ({ node, dot, children }: { node: Sink<Node>; dot?: Sink<Node>; children: string }): LayoutNode => (
  <Area node={node} width={128} height={80} add={[skin('tabOff'), press()]}>
    <Text look="buttonQuiet" size={28}>
      {children}
    </Text>
    {dot && <RedDot node={dot} name="dot" active={false} right={-2} top={-4} />}
  </Area>
)

/**
 * The panel reaches 10 past the sides and 60 below the bottom; its height adds the same 60, so its
 * top edge stays at developFoot, and the tab row sits 4 above that. The entrance effect is on the
 * panel background alone, which leaves its siblings, the tabs and pages, unscaled. The swipe area
 * extends 280 from the middle and so overlaps the arrows at 270, which come after it. Dots are
 * keyed by tab index, and view.stars needs five entries.
 */
export default prefab(HeroDevelopView, view => (
  <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0}>
    <Backdrop ref={view.imgBg} />
    <Area centerY={developFloor} centerX={0}>
      <Image url="img/city/atlas/shade" width={360} height={80} />
      <Effect ref={view.model} scale={0.86} />
    </Area>
    <Area width={560} top={136} bottom={developFoot} centerX={0} add={[use(PageTouch, {}, view.swipe)]} />

    <Area left={20} top={152}>
      <RoundButton face="back" node={view.btnClose} x={46} y={-48} />
    </Area>
    <Column left={132} top={152} gap={8} cross="start">
      <Row gap={16}>
        <Text ref={view.labName1} look="title" />
        <Text ref={view.labName} look="count" size={30} />
      </Row>
      <Row gap={-2}>
        {[0, 1, 2, 3, 4].map(index => (
          <Image ref={view.stars[index]} width={44} height={44} />
        ))}
      </Row>
      <Row pad={[2, 28, 6, 28]} gap={12} add={[skin('currency')]}>
        <Text look="onDark">战力</Text>
        <Text ref={view.labCP} look="count" size={34} />
      </Row>
    </Column>
    <Row right={20} top={152} gap={12}>
      <Image ref={view.imgPinji} width={170} height={88} />
      <Image ref={view.imgCamp} node={view.btnCamp} width={72} height={72} add={[press()]} />
      <Image ref={view.imgJob} node={view.btnJob} width={64} height={64} add={[press()]} />
    </Row>

    {/* Beside the feet, where no hair and no weapon reaches. */}
    <Frame frame="arrow" node={view.btnLeft} scaleX={-1} centerX={-270} centerY={developFloor + 20} add={[press()]} />
    <Frame frame="arrow" node={view.btnRight} centerX={270} centerY={developFloor + 20} add={[press()]} />

    <Area
      left={-10}
      right={-10}
      bottom={-60}
      height={developFoot + 60}
      add={[skin('panel'), use(HCUIAniScaleBig, { isOpenMove: true, duration: 0.35 }, view.entrance)]}
    />
    <Row width={1048} bottom={developFoot + 4} centerX={0} align="end" gap={8}>
      <Tabs
        ref={view.tab}
        labels={['培养', '升星', '天赋']}
        width={540}
        gap={8}
        dots={{ 0: view.dotLevel, 1: view.dotStar, 2: view.dotTalent }}
      />
      <Way node={view.btnSpices} dot={view.dotSpices}>
        香料
      </Way>
      <Way node={view.btnCrest} dot={view.dotCrest}>
        族徽
      </Way>
      <Way node={view.btnRoom}>公寓</Way>
    </Row>
    <TabPages tab={view.tab} left={0} right={0} top={0} bottom={0}>
      <Include prefab={HeroUpLevel} ref={view.levelView} />
      <Include prefab={HeroUpStar} ref={view.starView} />
      <Include prefab={HeroTalent} ref={view.talentView} />
    </TabPages>
  </Area>
))
