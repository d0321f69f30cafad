import { crashReporter } from '@/platform/crashReporter';
import { device } from '@/platform/device';
import { RestError } from './restError';

crashReporter.start(device.getAppVersion());

/** The service's own words may name people: of a refusal only the code leaves the device. */
const withoutContent = (error: Error) =>
  error instanceof RestError && error.error_code
    ? new Error(`Refused with error_code ${error.error_code}`)
    : error;

/** Reports what the app caught. Only an error or a text can be reported; never pass a reply's content. */
export function notify(problem: unknown) {
  if (problem instanceof Error) crashReporter.notify(withoutContent(problem));
  else if (typeof problem === 'string') crashReporter.notify(new Error(problem));
}

export const setUser = (id: string) => crashReporter.setUser(id);
