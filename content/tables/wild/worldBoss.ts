import { unbuilt } from '../../opening'

unbuilt(3000, '世界首领', 'fanged-skull_purple', 1803)
