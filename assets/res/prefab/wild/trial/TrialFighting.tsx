/*
 * Lays a wave counter, a wave banner and the quit and buff buttons over the battle, and hands them
 * to TrialFightingView.
 */
import { prefab } from '#engine'
import { TrialFightingView } from '#game/play/wild/trial/TrialFightingView'
import { Area, Button, Image, Row, Text, Veil } from '#kit'

/**
 * The counter is one sentence cut into five texts with a gap of 0, so it reads as a single line
 * while remaining and all can change on their own. The banner has room for two digit pictures, so
 * it can show wave numbers up to 99.
 */
export default prefab(TrialFightingView, view => (
  <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0}>
    <Veil node={view.wava} top={268} centerX={0} pad={[10, 28]} gap={0}>
      <Text look="onDark">剩余(</Text>
      <Text ref={view.remaining} look="title" size={32} />
      <Text look="onDark">/</Text>
      <Text ref={view.all} look="onDark" />
      <Text look="onDark">)波敌人可通关</Text>
    </Veil>
    <Area node={view.tip} y={240}>
      <Row gap={6}>
        <Text look="title" size={56}>
          第
        </Text>
        <Image ref={view.digits[0]} width={60} height={80} />
        <Image ref={view.digits[1]} width={60} height={80} />
        <Text look="title" size={56}>
          波敌人
        </Text>
      </Row>
    </Area>
    <Button node={view.btnQuit} kind="quiet" size="small" left={24} top={256} width={150}>
      退出
    </Button>
    <Button node={view.btnBuff} size="small" right={24} top={256} width={150}>
      增益
    </Button>
  </Area>
))
