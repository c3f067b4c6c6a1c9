export default {
  'zhuxian/Scenario': () => ({ task: 1, timing: 2 }),
}
