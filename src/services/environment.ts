import { config } from '@/platform/config';
import type { DevMode } from '@/state/application';

interface Hosts {
  readonly api: string;
  /** A second API, for the user's own profile. */
  readonly profile: string;
  readonly files: string;
  readonly site: string;
  readonly app?: string;
  readonly chat: string;
  readonly chatPath: string;
}

/** Trial modes have an API of their own and no web app; the rest they share. */
const trial = (api: string): Hosts => ({
  api,
  profile: api,
  files: 'static',
  site: 'dev',
  chat: 'chat',
  chatPath: '/ws',
});

const modes: Readonly<Record<DevMode, Hosts>> = {
  production: {
    api: 'api',
    profile: 'profile-api',
    files: 'static',
    site: 'www',
    app: 'app',
    chat: 'chat',
    chatPath: '',
  },
  development: {
    api: 'dev-api',
    profile: 'dev-api',
    files: 'dev-api',
    site: 'dev',
    app: 'dev',
    chat: 'dev-chat',
    chatPath: '',
  },
  staging: trial('staging-api'),
  qa: trial('qa-api'),
};

let mode: DevMode = 'production';

const web = (host: string) => config.SERVICE || `https://${host}.${config.DOMAIN}`;

/** The servers that the app talks to. Read at each use: a change of mode holds from the next request on. */
export const EnvironmentConfig = {
  get DEV_MODE(): DevMode {
    return mode;
  },
  set DEV_MODE(next: DevMode | undefined) {
    mode = next || 'development';
  },
  get CHAT_HOST() {
    return `${web(modes[mode].chat).replace(/^http/, 'ws')}/ws`;
  },
  get CHAT_URL() {
    return web(modes[mode].chat) + modes[mode].chatPath;
  },
  get API_URL() {
    return web(modes[mode].profile);
  },
  get API_RAZIDAR_URL() {
    return `${web(modes[mode].api)}/api/v4/`;
  },
  get API_DOMAIN() {
    return `${web(modes[mode].api)}/`;
  },
  get DOWNLOAD_URL() {
    return `${web(modes[mode].site)}/`;
  },
  get ADMIN_URL() {
    const { app } = modes[mode];
    return app && `${web(app)}/`;
  },
  get STATIC_DOMAIN() {
    return `${web(modes[mode].files)}/`;
  },
};
