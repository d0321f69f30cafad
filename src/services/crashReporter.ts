import { crashReporter } from '@/platform/crashReporter';

/** Reports what the app caught. Only an error or a text can be reported; never pass a reply's content. */
export function notify(problem: unknown) {
  if (problem instanceof Error) crashReporter.notify(problem);
  else if (typeof problem === 'string') crashReporter.notify(new Error(problem));
}

export const setUser = (id: string) => crashReporter.setUser(id);
