/*
 * Lays out the full-screen window of one atlas character: a zoomable picture above, and a foot
 * panel with two tabbed pages below. PictureZoom works on the picture through nodes declared in
 * this module, while TujianDetailView gets the name, badges, arrows and tabs. Both pages are
 * prefabs of their own, and they share the height atlasFoot with this window.
 */
import { Include, local, type Node, prefab, type Slider, use } from '#engine'
import { PictureZoom } from '#game/play/hero/tujian/PictureZoom'
import { TujianDetailView } from '#game/play/hero/tujian/TujianDetailView'
import { Area, Backdrop, Column, Frame, Image, press, RoundButton, Row, Slide, skin, TabPages, Tabs, Text } from '#kit'
import { atlasFoot } from '../../hero/atlas'
import TujianDetailInfo from './TujianDetailInfo'
import TujianDetailRole from './TujianDetailRole'

/**
 * These join parts that stand far apart in the tree: the picture and its touch area lie in the
 * upper part, the two buttons in the row above the panel, and PictureZoom takes them together.
 */
const [roleNode, roleClick, btnAdd, btnRemove] = [local<Node>(), local<Node>(), local<Node>(), local<Node>()]
const slider = local<Slider>()

/**
 * The picture's area ends at atlasFoot - 40 and the panel's top edge is at -60 + atlasFoot + 60 =
 * atlasFoot, so the picture runs 40 behind the panel and leaves no gap. The order of the tab
 * labels must match the order of the two Includes, since nothing else pairs them.
 */
export default prefab(TujianDetailView, view => (
  <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0}>
    <Backdrop ref={view.bg} />
    <Area
      left={0}
      right={0}
      top={0}
      bottom={atlasFoot - 40}
      add={[use(PictureZoom, { roleImg: roleNode, roleClick, slider, btnAdd, btnRemove }, view.zoom)]}
    >
      <Image ref={view.roleImg} node={roleNode} width={800} height={960} />
      <Area node={roleClick} width={760} height={900} />
    </Area>

    <Area left={20} top={152}>
      <RoundButton face="back" node={view.btnBack} x={46} y={-48} />
    </Area>
    <Column left={132} top={156} gap={4} cross="start">
      <Text ref={view.heroName1} look="title" />
      <Text ref={view.heroName} look="count" size={32} />
    </Column>
    <Row right={20} top={152} gap={12}>
      <Image ref={view.tag} width={170} height={88} />
      <Image ref={view.camp} width={72} height={72} add={[press()]} />
      <Image ref={view.job} width={64} height={64} add={[press()]} />
    </Row>
    <Frame frame="arrow" node={view.leftBtn} scaleX={-1} centerX={-470} bottom={atlasFoot + 440} add={[press()]} />
    <Frame frame="arrow" node={view.rightBtn} centerX={470} bottom={atlasFoot + 440} add={[press()]} />

    <Area left={-10} right={-10} bottom={-60} height={atlasFoot + 60} add={[skin('panel')]} />
    <Row left={24} right={24} height={88} bottom={atlasFoot + 4} align="between">
      <Tabs ref={view.tab} labels={['资料', '形象']} width={400} gap={8} />
      <Row gap={4}>
        <RoundButton face="minus" node={btnRemove} width={68} height={71} />
        <Slide ref={slider} width={300} />
        <RoundButton face="plus" node={btnAdd} width={68} height={71} />
      </Row>
    </Row>
    <TabPages tab={view.tab} left={0} right={0} bottom={0} height={atlasFoot}>
      <Include prefab={TujianDetailInfo} ref={view.infoView} />
      <Include prefab={TujianDetailRole} ref={view.roleView} />
    </TabPages>
  </Area>
))
