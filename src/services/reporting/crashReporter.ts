import { device } from '@/platform/device';
import { crashReporter } from '@/platform/reporting/crashReporter';
import { RestError } from '../rest/restError';

crashReporter.start(device.getAppVersion());

/** The service's error messages may contain people's names, so only the error code is reported. */
const withoutContent = (error: Error) =>
  error instanceof RestError && error.error_code
    ? new Error(`Refused with error_code ${error.error_code}`)
    : error;

/**
 * Reports a problem that the app has caught. Anything but an error or a text is ignored. Never pass the
 * content of a reply.
 */
export function notify(problem: unknown) {
  if (problem instanceof Error) crashReporter.notify(withoutContent(problem));
  else if (typeof problem === 'string') crashReporter.notify(new Error(problem));
}

export const setUser = (id: string) => crashReporter.setUser(id);
