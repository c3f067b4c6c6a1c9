import { BlockInput, prefab, use } from '#engine'
import { HCHeroCallAniHero } from '#game/play/heroCall/CallAni/HCHeroCallAniHero'
import { Area, Button, Cell, Effect, Image, Row, skin, Tag, Text } from '#kit'
import { skillCell } from '../hero/skill'
import { ShareButton, shareCaption } from './share'

/** A great hero in person. */
export const heroPage = prefab(HCHeroCallAniHero, view => (
  <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0} add={[use(BlockInput)]}>
    <Image ref={view.ground} left={0} right={0} top={-240} bottom={-240} />
    <Area node={view.hero}>
      <Effect url="ui/common/rays" y={180} scale={1.5} />
      <Effect ref={view.model} y={-380} scale={1.18} />
      <Area width={960} height={330} y={-560} add={[skin('panel')]} />
      <Row gap={20} y={690}>
        <Image ref={view.camp} width={84} height={84} />
        <Text ref={view.labname} look="title" size={60} />
        <Image ref={view.job} width={76} height={76} />
      </Row>
      <Row gap={4} y={600}>
        {[0, 1, 2, 3, 4].map(index => (
          <Image ref={view.stars[index]} width={76} height={76} />
        ))}
      </Row>
      <Image ref={view.pinji} width={230} height={120} x={-400} y={440} />
      <Row gap={16} y={-462}>
        <Tag color="#b8723c">类型</Tag>
        <Text ref={view.labDetail} size={34} />
        <Button node={view.btnState} kind="quiet" size="small" width={172}>
          能力分布
        </Button>
      </Row>
      <Row gap={28} y={-604}>
        {[0, 1, 2, 3, 4].map(index => (
          <Cell of={skillCell} ref={view.skills[index]} />
        ))}
      </Row>
    </Area>
    <Effect ref={view.qianzou} y={60} />
    <ShareButton ref={view.btnShare} right={36} top={300} />
    <Cell of={shareCaption} ref={view.layShare} centerX={0} top={64} />
    <Area node={view.closeHint} centerX={0} bottom={64}>
      <Text look="onDark">点击空白处关闭</Text>
    </Area>
  </Area>
))
