import { unbuilt } from '../opening'

unbuilt(2600, '协会', 'hanging-sign_green', 501)
unbuilt(2601, '协会首领', 'fanged-skull_red', 500)
