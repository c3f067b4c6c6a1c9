import { host } from '#engine'

/** The operator's services; without a setting those of the page's own address. */
const services = import.meta.env?.VITE_SERVICES || (typeof location === 'undefined' ? '' : location.origin)

/** What this build is set to. A page or a host that defines the record before keeps its own. */
globalThis.kvcfg ??= {
  debug: false,
  loginType: host.isNative ? 1 : 2,
  lang: 'cn',
  loginUrl: `${services}/account/login`,
  srvListUrl: `${services}/game/srv/list`,
  gameSrvUrl: `${services}/game/srv/connect/target`,
  announceUrl: `${services}/client/config/announce/list`,
  errorReportUrl: `${services}/client/err/upload`,
  httpVideoUrl: `${services}/replay/find/`,
  qualification: {
    url: `${services}/api/v1/cp/Qualification/check/qualification`,
    gameID: import.meta.env?.VITE_QUALIFICATION_GAME || '',
    channelID: import.meta.env?.VITE_QUALIFICATION_CHANNEL || '',
  },
}
