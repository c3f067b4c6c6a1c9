/*
 * Calls `unbuilt` for entry 1200 as soon as the module loads.
 */
import { unbuilt } from '../opening'

unbuilt(1200, '世界之树', 'fruit-tree_green', 2700)
