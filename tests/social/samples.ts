/**
 * Maps window paths to functions that build their data at each call, so createTime is always
 * fresh.
 */
export default {
  'mail/MailDetail': () => ({
    uid: '1',
    read: 0,
    got: false,
    createTime: Date.now(),
    contentId: 0,
    title: '邻桌的谢礼',
    paramList: [{ param: '借的酱油还你，多的算利息。' }],
    reward: { items: [{ type: 3, tid: 100010, num: 5 }] },
  }),
  'task/TaskDone': () => ({ index: 0, taskId: 1 }),
}
