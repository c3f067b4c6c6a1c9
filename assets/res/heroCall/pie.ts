import { type Sink, type Sprite, use } from '#engine'
import { type FrameName, frames } from '#kit'
import { Skin } from '../kit/skin'

/** A picture of which a slice shows; views write its `fillRange`. `start`: 0.25 is above. */
export const pie = (frame: FrameName, ref: Sink<Sprite>, start = 0) =>
  use(Skin, { path: frames[frame], type: 'radial', sizeMode: 'custom', fillStart: start }, ref as Sink<Skin>)
