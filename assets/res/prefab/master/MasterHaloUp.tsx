/*
 * Lays out the panel shown after a halo gains a level: icon, name, old and new level, and the
 * attribute changes.
 */
import { prefab } from '#engine'
import { MasterHaloUpView } from '#game/play/master/halo/MasterHaloUpView'
import { attrStepCell, CloseHint, Effect, FullList, Image, ListBox, Panel, SuccessTitle, Text } from '#kit'
import { Rise } from '../../master/parts'

/**
 * Rays and title are placed by their own offsets, while the parts without offsets stack downwards
 * from the top pad of 96 with gaps of 20.
 */
export default prefab(MasterHaloUpView, view => (
  <Panel width={760} pad={[96, 40, 48, 40]} gap={20}>
    <Effect url="ui/common/rays" top={-40} centerX={0} />
    <SuccessTitle title="升级成功" top={-60} centerX={0} />
    <Image ref={view.icon} width={160} height={160} />
    <Text ref={view.labName} look="heading" />
    <Rise from={view.labOldLevel} to={view.labNewLevel} />
    <ListBox width={640} pad={[20, 40]}>
      <FullList ref={view.attrs} cell={attrStepCell} flow="column" gap={4} />
    </ListBox>
    <CloseHint />
  </Panel>
))
