import { prefab } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { ACTView } from '#game/play/activity/ACTView'
import { Area, NavBar, RoundButton, skin, TabPagesAsync, Tabs } from '#kit'

export default prefab(ACTView, view => (
  <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0}>
    <Area left={0} right={0} top={-200} bottom={-200} add={[skin('screen')]} />
    <TabPagesAsync
      tab={view.tab}
      urls={['activity/heroCall', 'activity/training']}
      left={0}
      right={0}
      top={136}
      bottom={150}
    />
    <NavBar>
      <Tabs
        ref={view.tab}
        kind="nav"
        tabWidth={280}
        labels={['召唤福利', '开服特训']}
        icons={['img/enter/icon/envelope_gold', 'img/enter/icon/notebook_brown']}
        dotTypes={[[DotType.CallWelfareEnter], [DotType.TrainWelfareEnter]]}
      />
    </NavBar>
    <RoundButton face="back" node={view.btnBack} left={16} bottom={24} />
  </Area>
))
