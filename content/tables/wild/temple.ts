/*
 * Registers two temple features through unbuilt, without giving an opening level.
 */
import { unbuilt } from '../../opening'

unbuilt(1080, '美食神殿', 'greek-temple_gold', 1000)
unbuilt(1081, '神殿四塔', 'tower-flag_gold', 1000)
