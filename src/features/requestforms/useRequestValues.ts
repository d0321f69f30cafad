import type { MessageEntry } from '@/messages/catalogue';
import { useIntl } from '@/ui/intl';
import { useDaily } from '@/ui/useToday';

type TextKey<T> = { [K in keyof T]-?: T[K] extends string | undefined ? K : never }[keyof T];

const DAY = { required: true, format: 'YYYY-MM-DD' } as const;
const TIME = { required: true, mode: 'datetime', format: 'YYYY-MM-DD HH:mm' } as const;

/** What a form holds, and what connects its rows with it. Times are those of the user's clock. */
export function useRequestValues<T extends object>(initial: () => T) {
  const { formatMessage } = useIntl();
  const [values, setValues] = useDaily(initial);
  const change = (part: Partial<T>) => setValues(held => ({ ...held, ...part }));

  const date = (name: TextKey<T>, label: MessageEntry, cleared?: Partial<T>) => ({
    label: formatMessage(label),
    date: values[name] as string | undefined,
    onDateChange(chosen: string) {
      // Whoever puts off a start seldom thinks of its end.
      const end = String(name).replace('from_', 'to_') as TextKey<T>;
      const moved = values[end] && values[end] < chosen && { [end]: chosen };
      change({ ...cleared, ...moved, [name]: chosen } as Partial<T>);
    },
  });
  return {
    values,
    change,
    /** For a row with a line of text, several or a number. */
    text: (name: TextKey<T>, label: MessageEntry) => ({
      label: formatMessage(label),
      value: values[name] as string,
      onChangeText: (typed: string) => change({ [name]: typed } as Partial<T>),
    }),
    /** For a row with a day or a time. `cleared` is what doesn't hold for another one. */
    day: (...row: Parameters<typeof date>) => ({ ...DAY, ...date(...row) }),
    time: (...row: Parameters<typeof date>) => ({ ...TIME, ...date(...row) }),
  };
}
