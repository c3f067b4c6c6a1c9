import { SingleUIMan, UIMan } from '#game/base/ui/UIMan'

const files = import.meta.glob('/src/game/play/**/*Man*.ts')

const isSingle = (value: unknown): value is typeof SingleUIMan =>
  typeof value === 'function' && value.prototype instanceof SingleUIMan

/** The manager of a window, also when nothing in the client has asked for it yet. Its feature's files are tried first. */
export async function findManager(prefab: string): Promise<UIMan | null> {
  const feature = `/play/${prefab.split('/')[0]}/`
  const order = Object.keys(files).sort((a, b) => Number(b.includes(feature)) - Number(a.includes(feature)))
  for (const file of order) {
    const known = UIMan.getManByPrefab(prefab)
    if (known) return known
    const found = Object.values((await files[file]!()) as object)
    for (const manager of found) if (isSingle(manager)) manager.getIns()
  }
  return UIMan.getManByPrefab(prefab)
}
