import { useEffect, useState } from 'react';
import { Messages } from '@/messages/common';
import { useIntl } from '../intl';
import { showWrongFields } from './wrongFields';

/** What is wrong with a value: a text, or true if it is missing. */
type Problem = string | boolean | undefined;
export type Problems<K extends string> = Readonly<Record<K, Problem>>;

/**
 * For what a form can't be sent with: `{ shift: !shift, to: to < from && formatMessage(…) }`. If anything is wrong,
 * `check` returns false and scrolls to the first field that says so. Fields get their text from `errors`.
 */
export function useChecks<K extends string>(problems: Problems<K>) {
  const { formatMessage } = useIntl();
  const [attempts, setAttempts] = useState(0);
  useEffect(() => {
    if (attempts) showWrongFields();
  }, [attempts]);

  const errors: { [P in K]?: string } = {};
  for (const name in problems) {
    const problem = problems[name];
    if (attempts && problem)
      errors[name] = typeof problem === 'string' ? problem : formatMessage(Messages.please_fill_in);
  }

  /** `found` are the problems with other values, which the form shows next. */
  function check(found = problems) {
    const isFine = !Object.values(found).some(Boolean);
    setAttempts(isFine ? 0 : attempts + 1);
    return isFine;
  }
  return { errors, check };
}
