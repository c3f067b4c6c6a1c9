/**
 * Supplies sample data for three login views, each built by a function on demand.
 */
const news = { type: 1, title: '开张', content: '今日开张，锅已热。' }

export default {
  'login/LoginNotice': () => ({ dataDic: new Map([['1', news]]) }),
  'login/Proto': () => ({ url: 'http://127.0.0.1/agreement' }),
  'login/TempNotice': () => ({ data: { ...news, type: 0 } }),
}
