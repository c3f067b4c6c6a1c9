/*
 * Builds a slanted word on a ribbon and hands back one object that removes both.
 */
import type { Node } from '#engine'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { addImage } from './gridParts'

type Place = readonly [x: number, y: number]

/** A ribbon across the upper left corner with a word on it. */
export class Tag {
  /**
   * Ribbon and label are siblings under the parent, so destroying one would leave the other; both
   * have to be held here.
   */
  constructor(private readonly nodes: readonly Node[]) {}

  destroy(): void {
    for (const node of this.nodes) node.destroy()
  }
}

export function addTag(
  parent: Node,
  url: string,
  at: Place,
  text: string,
  textAt: Place,
  fontSize: number,
  angle: number,
): Tag {
  const ribbon = addImage(parent, url, ...at)
  const label = UITool.getLabel({ color: '#FFFFFF', lineColor: '#2d2d2d', lineWidth: 1, fontSize })
  label.node.setPosition(...textAt)
  label.node.angle = angle
  label.string = LangTool.getStr(text)
  // Added after the ribbon, so that the word lies on top of it.
  parent.addChild(label.node)
  return new Tag([ribbon.node, label.node])
}
