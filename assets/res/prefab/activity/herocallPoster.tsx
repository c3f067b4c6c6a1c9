/*
 * Gives the poster view an empty area stretched to its parent, with no content.
 */
import { prefab } from '#engine'
import { ActCUpCallPosterViewNew } from '#game/play/activity/upCallPoster/ActCUpCallPosterView'
import { Area } from '#kit'

export default prefab(ActCUpCallPosterViewNew, () => <Area left={0} right={0} top={0} bottom={0} />)
