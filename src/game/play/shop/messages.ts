import type { MsgSrvShop } from '#game/base/msg/MsgDef'

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvShop.ShopRwfPur]: { mallId: number; uid: string; count: number }
  }
}
