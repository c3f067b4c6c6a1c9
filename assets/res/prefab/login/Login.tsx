/*
 * Title screen seen before play: a crowd of heroes, corner buttons for notices and switching
 * account, the login and start controls, the consent line and the required notices at the foot.
 * Sizes and positions are fixed here, while the view gets the nodes it must fill, show or react
 * to. Two of the main controls share the same space, so the screen depends on the view to show the
 * right one.
 */
import { type LayoutNode, type Node, prefab, type Sink } from '#engine'
import { LoginView } from '#game/play/login/LoginView'
import {
  Area,
  Button,
  Check,
  Column,
  Image,
  LinkText,
  type Place,
  press,
  RoundButton,
  Row,
  skin,
  Tag,
  Text,
} from '#kit'
import { Crowd, TitleScene } from '../../login/TitleScene'

/** Those behind come first. */
const crowd = [
  { id: 50100, x: -330, y: 150, size: 0.36 },
  { id: 60500, x: 330, y: 150, size: 0.35 },
  { id: 30500, x: -165, y: 90, size: 0.4 },
  { id: 40200, x: 190, y: 90, size: 0.42 },
  { id: 20200, x: 10, y: 20, size: 0.52 },
]

/**
 * An icon with a caption that acts as one button, since the view gets the outer area. The caller's
 * placement is spread after the default size of 110 by 140 and may replace it, and other settings
 * travel the same way: the temporary notice passes active false and so starts hidden. The node
 * comes last and cannot be overridden by the spread.
 */
const CornerButton = ({
  icon,
  node,
  children,
  ...place
}: Omit<Place, 'children'> & { icon: string; node: Sink<Node>; children: string }): LayoutNode => (
  <Area width={110} height={140} {...place} node={node}>
    <RoundButton icon={icon} y={18} />
    <Text look="count" size={23} bottom={0} centerX={0}>
      {children}
    </Text>
  </Area>
)

/** A word that stands there because it has to. */
const Notice = ({ children }: { children: string }): LayoutNode => (
  <Row pad={[4, 14]} add={[skin('veil')]}>
    <Text look="onDark" size={22}>
      {children}
    </Text>
  </Row>
)

/**
 * The login button, 420 from the bottom, falls inside box1, which covers 340 to 660, and neither
 * is inactive at first. In the consent text, param 0 is the user agreement and param 1 the privacy
 * guide; the click handler can tell them apart only by that number, so keep them in step. That
 * text is given as a string because JSX would otherwise read its tags as elements, and the health
 * notice likewise so that its line break works.
 */
export default prefab(LoginView, view => (
  <TitleScene>
    <Crowd members={crowd} y={-60} />

    <Column gap={12} right={24} top={580}>
      <CornerButton node={view.gonggao} icon="img/login/atlas/icon_megaphone">
        公告
      </CornerButton>
      <CornerButton node={view.tempGG} active={false} icon="img/login/atlas/icon_ringing-bell">
        临时公告
      </CornerButton>
      <CornerButton node={view.qiehuan} icon="img/login/atlas/icon_cycle">
        切换账号
      </CornerButton>
    </Column>

    <Button node={view.btnSDKLogin} size="large" width={440} bottom={420} centerX={0}>
      登录游戏
    </Button>

    <Area node={view.box1} width={900} height={320} bottom={340} centerX={0}>
      <Area node={view.srv} width={640} height={84} top={0} centerX={0} add={[skin('veil'), press()]}>
        <Row gap={14} left={28} centerY={0}>
          <Image ref={view.srvStatus} width={44} height={44} />
          <Text ref={view.srvName} look="onDark" size={32} />
          <Tag node={view.recommend}>推荐</Tag>
        </Row>
        <Text look="onDark" size={26} color="#ffd98a" right={28} centerY={0}>
          点击换服
        </Text>
      </Area>
      <Button node={view.btnStart} size="large" width={480} height={140} bottom={50} centerX={0}>
        开始游戏
      </Button>
    </Area>

    <Row gap={12} bottom={292} centerX={0}>
      <Check ref={view.policy} />
      <LinkText ref={view.policyRichText} look="onDark" size={26}>
        {
          '我已经详细阅读并同意<on click="handler" param="0"><u><color=#ffd98a>游戏用户协议</color></u></on>和<on click="handler" param="1"><u><color=#ffd98a>隐私保护指引</color></u></on>'
        }
      </LinkText>
    </Row>

    <Column gap={8} bottom={20} centerX={0}>
      <Row gap={16}>
        <Notice>适龄提示</Notice>
        <Notice>资质</Notice>
        <Notice>客服</Notice>
      </Row>
      <Text ref={view.zizhiLab} look="onDark" size={22} width={980} align="center">
        本公司积极履行《网络游戏行业防沉迷自律公约》
      </Text>
      <Text look="onDark" size={22}>
        健康游戏公告
      </Text>
      <Text look="onDark" size={22} width={980} align="center">
        {
          '抵制不良游戏,拒绝盗版游戏。注意自我保护,谨防受骗上当。\n适度游戏益脑,沉迷游戏伤身。合理安排时间,享受健康生活。'
        }
      </Text>
    </Column>
  </TitleScene>
))
