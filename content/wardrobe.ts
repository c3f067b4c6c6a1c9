import type { Icon } from './looks'

/** Other clothes of the cast. Pictures of them are named by `id`, as those of a character are by its protoId. */
export interface Skin {
  id: number
  protoId: number
  name: string
  desc: string
  /** Of the card that brings it. */
  icon: Icon
  /** Clothes, trimmings and hair. */
  colors: [main: string, trim: string, hair: string]
}

const skin = (
  id: number,
  protoId: number,
  name: string,
  desc: string,
  icon: Icon,
  ...colors: Skin['colors']
): Skin => ({
  id,
  protoId,
  name,
  desc,
  icon,
  colors,
})

export const skins: Skin[] = [
  skin(20111, 20100, '冬夜限定', '雪落进锅里，咕嘟一声', 'clothes_blue', '#5f86c9', '#f4f7ff', '#3b3560'),
  skin(40411, 40400, '除夕红袄', '十二点准时下锅', 'clothes_red', '#d8402f', '#f7cf5c', '#4a2418'),
  skin(50111, 50100, '桂花月色', '一年只穿一晚', 'clothes_purple', '#6a5bb0', '#ffe9a6', '#2f2a55'),
  skin(60211, 60200, '加奶不加糖', '今天心情不错', 'clothes_cream', '#e9d3b4', '#8a5a38', '#6b4630'),
]
