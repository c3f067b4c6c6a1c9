/*
 * Passes three ids with their titles and icons to `unbuilt`.
 */
import { unbuilt } from '../opening'

unbuilt(1090, '试味台', 'knife-fork_red', 1200)
unbuilt(1091, '试味台防守', 'shield_brown', 1200)
unbuilt(4100, '王者试味', 'crown_gold', 1201)
