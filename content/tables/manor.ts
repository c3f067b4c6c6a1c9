import { unbuilt } from '../opening'

unbuilt(3500, '庄园', 'farmer_green', 700)
