import type { Client } from '@bugsnag/react-native';
import { config } from './config';
import type { CrashReporter } from './crashReporter.types';

let client: Client | undefined;

export const crashReporter: CrashReporter = {
  start(codeBundleId) {
    // The native part is built in only with a key; without it the library fails.
    if (!config.BUGSNAG_KEY) return;
    const { default: Bugsnag }: typeof import('@bugsnag/react-native') = require('@bugsnag/react-native');
    client = Bugsnag.start({
      codeBundleId,
      // The addresses of calls and the console's lines tell more about people than a report may.
      onBreadcrumb: ({ type }) => type !== 'request' && type !== 'log',
    });
  },
  notify: error => client?.notify(error),
  setUser: id => client?.setUser(id, '', ''),
};
