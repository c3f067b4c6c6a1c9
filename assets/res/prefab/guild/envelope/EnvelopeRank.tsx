/*
 * Shows the day's most generous givers by fitting the shared full width podium into a narrower
 * page.
 */
import { Mask, prefab, use } from '#engine'
import { EnvelopeRankView } from '#game/play/guild/envelope/EnvelopeRankView'
import { Area, Text } from '#kit'
import { Podium } from '../../../rank/podium'

/** The podium is as wide as the screen. */
const SCALE = 848 / 1080

/**
 * The scale is 848 / 1080, about 0.785, and 740 * 0.785 gives the height of 581. The mask cuts off
 * whatever of the podium reaches past that box.
 */
export default prefab(EnvelopeRankView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Text look="heading" size={36} top={36} centerX={0}>
      今天谁最大方
    </Text>
    <Area width={848} height={581} top={120} centerX={0} add={[use(Mask)]}>
      <Area width={1080} height={740} scale={SCALE} centerY={0} centerX={0}>
        <Podium ref={view.top} />
      </Area>
    </Area>
    <Text look="note" bottom={84} centerX={0}>
      发出的红包都算数，每天零点重新算起
    </Text>
  </Area>
))
