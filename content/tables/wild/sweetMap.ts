import { unbuilt } from '../../opening'

unbuilt(5200, '寻香之旅', 'treasure-map_brown', 1801)
