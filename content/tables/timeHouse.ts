import { unbuilt } from '../opening'

unbuilt(2110, '时光屋', 'hourglass_cyan', 2400)
