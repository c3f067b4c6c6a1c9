/*
 * Login screen for development builds: account and password in large fields, then three optional
 * settings in small ones, over the title scene with a few heroes. The view gets each edit box and
 * reads what was typed; this layout checks nothing.
 */
import { type EditBox, type LayoutNode, prefab, type Sink } from '#engine'
import { DevLoginView } from '#game/play/login/DevLoginView'
import { Area, Button, Column, Divider, Input, type InputProps, Popup, Row, Text } from '#kit'
import { Crowd, TitleScene } from '../../login/TitleScene'

/**
 * Only these two input settings are let through, so a field's size and placeholder stay under the
 * control of Field.
 */
interface FieldProps extends Pick<InputProps, 'password' | 'autocomplete'> {
  label: string
  edit: Sink<EditBox>
  hint: string
  /**
   * Smaller text and box, for the settings that may be left empty.
   */
  small?: boolean
}

/**
 * Both sizes add up to the same width with the gap of 16: 130 + 16 + 530 and 220 + 16 + 440 are
 * each 676, so the rows line up. The typing settings come before width and height, which therefore
 * win.
 */
const Field = ({ label, edit, hint, small, ...typing }: FieldProps): LayoutNode => (
  <Row gap={16}>
    <Text look={small ? 'note' : 'body'} width={small ? 220 : 130} align="right">
      {label}
    </Text>
    <Input ref={edit} placeholder={hint} {...typing} width={small ? 440 : 530} height={small ? 64 : 84} />
  </Row>
)

/**
 * The larger middle one comes last so that it stands in front of the other two.
 */
const helpers = [
  { id: 40070, x: -300, y: 0, size: 0.38 },
  { id: 50200, x: 300, y: 0, size: 0.38 },
  { id: 20200, x: 0, y: -20, size: 0.42 },
]

/**
 * The crowd is placed before the popup so that the popup covers it where they meet.
 */
export default prefab(DevLoginView, view => (
  <TitleScene>
    <Crowd members={helpers} y={-690} />
    <Popup title="账号登录开发版" width={860} y={-60}>
      <Field label="账号：" edit={view.username} hint="新名字就是新账号" autocomplete="username" />
      <Field
        label="密码："
        edit={view.password}
        hint="自己定一个，下次还用它"
        password
        autocomplete="current-password"
      />
      <Area width={740} height={140}>
        <Button node={view.login} size="large" width={460}>
          登录
        </Button>
      </Area>
      <Divider width={700} />
      <Column gap={10}>
        <Field small label="gameId：" edit={view.gameId} hint="可不填" />
        <Field small label="channelCode：" edit={view.channelCode} hint="可不填" />
        <Field small label="模拟刘海高度：" edit={view.safeAreaTop} hint="0" />
      </Column>
    </Popup>
  </TitleScene>
))
