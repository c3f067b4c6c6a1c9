import type { Feature } from '../feature'
import { announcements } from './announcements'
import { login } from './login'
import { player } from './player'

/** What the server can do: a line for each feature. Their parts of a role's data are sent in this order. */
export const features: Feature[] = [login, announcements, player]
