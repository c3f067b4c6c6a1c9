import { unbuilt } from '../opening'

unbuilt(5300, '排行榜', 'podium_gold')
