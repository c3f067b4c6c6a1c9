import { host, keyboard } from '#engine'

/** The main activity of the application that carries the client. */
const ACTIVITY = 'com/larder/app/MainActivity'

/** What the platform tells about an account that logged in. */
export interface PlatformLogin {
  gameId: string
  channelCode: string
  showAgreement?: boolean
  [field: string]: unknown
}

interface PendingLogin {
  success(result: PlatformLogin): void
  fail(result: unknown): void
}

interface PackageCallbacks {
  success(result: object): void
  fail(result: object): void
}

/** What the host may ask for by name. */
const operations = ['back', 'login', 'logout', 'pay', 'submit', 'onLoginSuccss', 'onLoginFail', 'onLogout'] as const
type Operation = (typeof operations)[number]

/** The client's only way to the application that carries it. The host calls the operations whose names begin with "on". */
export class KVSDK {
  /** One login at a time: the host's answer goes to the latest caller. */
  loginParam: PendingLogin | null = null

  constructor() {
    keyboard.on('keyup', ({ key }) => {
      if (key === 'GoBack' || key === 'BrowserBack') this.back()
    })
  }

  back(): void {
    host.callStatic(ACTIVITY, 'back')
  }

  login(request: PendingLogin): void {
    this.loginParam = request
    host.callStatic(ACTIVITY, 'login')
  }

  /** The host answers with `onLogout`; in a browser there is nobody else to do it. */
  logout(): void {
    if (host.isBrowser) this.onLogout()
    else host.callStatic(ACTIVITY, 'logout')
  }

  pay(order: object): void {
    host.callStatic(ACTIVITY, 'pay', JSON.stringify(order))
  }

  submit(report: object): void {
    console.log('submit', { ...report, signature: '***' })
    host.callStatic(ACTIVITY, 'submit', JSON.stringify(report))
  }

  /** Spelled as the host calls it. */
  onLoginSuccss(result: PlatformLogin): void {
    this.loginParam?.success(result)
  }

  onLoginFail(result: unknown): void {
    this.loginParam?.fail(result)
  }

  onLogout(): void {
    host.restart()
  }

  execute({ funcName, param }: { funcName: string; param?: unknown }): void {
    if (!operations.includes(funcName as Operation)) return
    const run = this[funcName as Operation] as (param: unknown) => void
    run.call(this, param)
  }

  share(content: unknown): void {
    console.log('share', content)
  }

  /** Mini games load their code in packages, one after the other. */
  loadSubpackage({ success, fail }: PackageCallbacks): void {
    const { loadPackage } = host
    if (!loadPackage) return
    loadPackage('base', loaded => {
      if (!loaded) return fail({})
      loadPackage('play', loaded => (loaded ? success({}) : fail({})))
    })
  }
}

declare global {
  var kvsdk: KVSDK
}

globalThis.kvsdk = new KVSDK()
