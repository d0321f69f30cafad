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

/** The test environments each have their own API, have no web app, and share everything else. */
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

/** The addresses of the servers. They depend on `DEV_MODE`: read them each time, and never keep a copy. */
export const EnvironmentConfig = {
  get DEV_MODE(): DevMode {
    return mode;
  },
  set DEV_MODE(next: DevMode | undefined) {
    mode = next || 'development';
  },
  /** The realtime connection. */
  get CHAT_HOST() {
    return `${web(modes[mode].chat).replace(/^http/, 'ws')}/ws`;
  },
  /** Serves the pictures of conversations. */
  get CHAT_URL() {
    return web(modes[mode].chat) + modes[mode].chatPath;
  },
  /** The API of the user's own profile. */
  get API_URL() {
    return web(modes[mode].profile);
  },
  /** The main REST API, which almost every call uses. */
  get API_RAZIDAR_URL() {
    return `${web(modes[mode].api)}/api/v4/`;
  },
  /** The same host, for the APIs that have paths of their own. */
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
