import type { Client } from '@bugsnag/react-native';
import { config } from '../config';
import type { CrashReporter } from './crashReporter.types';

let client: Client | undefined;

export const crashReporter: CrashReporter = {
  start(codeBundleId) {
    // The library fails without its native part, which is only built in if there is a key.
    if (!config.BUGSNAG_KEY) return;
    const { default: Bugsnag }: typeof import('@bugsnag/react-native') = require('@bugsnag/react-native');
    client = Bugsnag.start({
      codeBundleId,
      // The addresses of calls and the console's output may contain personal data.
      onBreadcrumb: ({ type }) => type !== 'request' && type !== 'log',
      // So may the service's words in an error that nobody has caught.
      onError({ unhandled, errors }) {
        for (const error of errors)
          if (unhandled && error.errorClass === 'RestError') error.errorMessage = 'Not caught';
      },
    });
  },
  notify: error => client?.notify(error),
  setUser: id => client?.setUser(id, '', ''),
};
