/** The rules of heroes: power, improvements, locks and enemy line-ups. */
export * as HeroTool from './hero'
