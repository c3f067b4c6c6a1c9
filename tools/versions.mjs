/** Whether a version is within a range of the kind that `engines` in package.json holds: "^20.19.0 || >=24.0.0". */
export function isWithin(version, range) {
  const [major, minor] = version.split('.').map(Number)
  return range.split(' || ').some(part => {
    const [, kind, first, least] = /^(\^|>=)(\d+)\.(\d+)/.exec(part)
    return major === Number(first) ? minor >= Number(least) : kind === '>=' && major > Number(first)
  })
}
