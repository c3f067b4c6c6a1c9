import type { Feature } from '../feature'
import { login } from './login'

/** What the server can do: a line for each feature. */
export const features: Feature[] = [login]
