import { unbuilt } from '../opening'

unbuilt(100000, '战令', 'scroll-unfurled_gold', 3800)
