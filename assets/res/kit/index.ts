/**
 * The elements that windows are written with. Every element takes the node properties and places of `Place`; `node`
 * names its node in the view and `ref` its main component; `label` names its text. Distances are multiples of 8.
 */
export * from './button'
export * from './hint'
export * from './image'
export * from './input'
export * from './item'
export * from './items'
export * from './labels'
export * from './lists'
export * from './mark'
export * from './place'
export * from './prize'
export * from './progress'
export { Frame, type FrameName, type FrameProps, skin } from './skin'
export * from './surface'
export * from './tab'
export * from './tabs'
export * from './text'
export * from './theme'
export * from './window'
