/*
 * Serves fixed texts: a list of announcements, and two HTML pages about the terms and about
 * privacy. The qualification service answers with links to those pages, built from the address it
 * is handed, so the paths in its reply and the keys under pages have to change together.
 */
import type { Announcement } from '#game/play/login/services'
import type { Feature } from '../feature'

/**
 * The content carries colour, size and line break tags inside the string, while the titles are
 * plain text.
 */
const list: Announcement[] = [
  {
    type: 1,
    title: '开张大吉',
    content:
      '<color=#8a5a2e><size=34>流动厨房开张啦！</size></color><br/><br/>各位坊主好：<br/><br/>' +
      '美食街的灯笼都挂起来了，食灵们已经等不及要见你。先给厨房取个名字，再跟着小笼走一圈，第一桌客人就快到了。<br/><br/>' +
      '<color=#d8453a>开张红包</color>放在门口，别忘了领。',
  },
  {
    type: 2,
    title: '新手食谱',
    content:
      '<color=#8a5a2e><size=34>三步上手</size></color><br/><br/>' +
      '一、点<color=#d8453a>主线</color>闯关，客人越多，赚得越多。<br/><br/>' +
      '二、食灵要常喂：升级、升星、换装备，战力就香了。<br/><br/>' +
      '三、水克火，火克木，木克土，土克水；光与暗互不相让。',
  },
]

/**
 * The title serves both the browser tab and the heading, and each line becomes a paragraph. Texts
 * are inserted as they are, so a literal angle bracket must be written as an entity.
 */
const page = (title: string, ...lines: string[]) =>
  `<!doctype html><html lang="zh-CN"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${title}</title>
<style>body{font:16px/1.8 sans-serif;color:#5a3620;background:#fff6e4;margin:24px}h1{font-size:22px}</style>
<h1>${title}</h1>${lines.map(line => `<p>${line}</p>`).join('')}</html>`

/** What the operator tells everybody, and the pages that a player agrees to. */
export const announcements: Feature = {
  services: {
    '/client/config/announce/list': () => ({ code: 0, data: list }),
    '/api/v1/cp/Qualification/check/qualification': ({ address }) => ({
      code: 200,
      data: { service_url: `${address}/agreement`, privary_url: `${address}/privacy`, qualification: {} },
    }),
  },
  pages: {
    '/agreement': page(
      '游戏用户协议',
      '这是在你自己的设备上运行的游戏，服务器也在这里。',
      '账号和进度都归你所有。请善待食灵，也善待自己的眼睛。',
    ),
    '/privacy': page(
      '隐私保护指引',
      '游戏只在本机保存账号、加密后的密码和角色进度，不向任何地方发送。',
      '删除存档文件夹，一切记录就随之消失。',
    ),
  },
}
