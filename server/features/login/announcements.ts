/*
 * Serves the notices shown to players and two HTML pages, the agreement and the privacy guide. The
 * qualification service answers with links made of the server's own address and the paths of those
 * pages, so a path renamed in `pages` must be renamed there too. The pages are built once, when
 * the module loads, and load their font from `/font`, which `files` maps to a file on disk.
 */
import type { Announcement } from '#game/play/login/services'
import type { Feature } from '../../feature'

/**
 * The contents are sent as they stand, with their colour, size and line break tags inside the
 * string. A line ends where a br tag says so, not where the source breaks, since the pieces are
 * simply joined. The pages below take a list of lines instead and wrap them in paragraphs.
 */
const list: Announcement[] = [
  {
    type: 1,
    title: '开张大吉',
    content:
      '<color=#8a5a2e><size=34>流动厨房开张啦！</size></color><br/><br/>各位坊主好：<br/><br/>' +
      '美食街的灯笼都挂起来了，食灵们已经等不及要见你。先给厨房取个名字，再跟着阿蒸走一圈，第一桌客人就快到了。<br/><br/>' +
      '<color=#d8453a>开张红包</color>放在门口，别忘了领。兑换码<color=#d8453a>流动厨房</color>在个人空间里用，街坊们备了薄礼。<br/><br/>' +
      '<color=#8a5a2e><size=34>本周菜单</size></color><br/><br/>' +
      '头盘：逛美食街，挑一位食灵站在门口迎宾。<br/>' +
      '主菜：点<color=#d8453a>出发</color>，把偷吃的小鬼请出厨房。<br/>' +
      '甜点：去<color=#d8453a>录像</color>大厅，看看高手怎么掌勺。',
  },
  {
    type: 2,
    title: '新手食谱',
    content:
      '<color=#8a5a2e><size=34>三步上手</size></color><br/><br/>' +
      '一、点<color=#d8453a>出发</color>闯关，客人越多，赚得越多。<br/><br/>' +
      '二、锅会自己煮：离开一会儿，回来就有补给可领。<br/><br/>' +
      '三、水克火，火克木，木克土，土克水；光与暗互不相让。<br/><br/>' +
      '<color=#8a5a2e><size=34>老师傅的话</size></color><br/><br/>' +
      '战斗太慢？右下角可以加速。按住战场，更快。<br/><br/>' +
      '输了不丢人。看看统计，谁偷懒一目了然。',
  },
]

/** In the game's own letters: not every machine has Chinese ones. */
const page = (title: string, ...lines: string[]) =>
  `<!doctype html><html lang="zh-CN"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${title}</title>
<style>@font-face{font-family:Game;src:url(/font)}
body{font:14px/1.8 Game,sans-serif;color:#5a3620;background:#fff6e4;margin:8px 16px}h1{font-size:20px;text-align:center}</style>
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
  files: { '/font': 'res/font/NotoSansCJKsc-Medium.woff2' },
  pages: {
    '/agreement': page(
      '游戏用户协议',
      '这是在你自己的设备上运行的游戏，服务器也在这里。',
      '账号和进度都归你所有，换一台设备不会跟过去。',
      '请给自己取一个好听的名字，别借用别人的招牌。',
      '游戏里的金币和钻石只能在游戏里花，买不了真的葱。',
      '请善待食灵，也善待自己的眼睛：玩一会儿，歇一会儿，按时吃饭。',
    ),
    '/privacy': page(
      '隐私保护指引',
      '游戏只在本机保存账号、加密后的密码和角色进度，不向任何地方发送。',
      '不读取你的通讯录、相册和位置，也不放广告。',
      '上次登录的账号、密码和是否勾选同意，记在这个浏览器里。',
      '删除存档文件夹，一切记录就随之消失。',
    ),
  },
}
