import { unbuilt } from '../opening'

unbuilt(5700, '切磋', 'crossed-swords_red')
