import { useState } from 'react';
import { getShown } from '@/platform/navigation';
import { tellCreated } from '@/records/stored';
import { useSubmit } from '@/records/useSubmit';
import type { ContactEntry } from '@/services/device/contacts';
import { explainFailure } from '@/services/notices/failures';
import { getRequest, postRequest, readPage } from '@/services/rest/restClient';
import { isUnclear } from '@/services/rest/restError';
import { unlessArrived } from '@/services/rest/unlessArrived';
import { getSession } from '@/services/session';
import { toNationalNumber } from '@/services/words/phoneNumber';
import type { Employee } from '@/state';

type Result = 'running' | 'added' | { readonly error: string; readonly isUnsure: boolean };
type Results = Readonly<Record<string, Result>>;

const quiet = { quiet: true };

const clean = ({ key, value }: ContactEntry['infos'][number]) =>
  key === 'email' ? value.replace(/\s/g, '') : value.replace(/\D/g, '');

const toBody = ({ name, infos }: ContactEntry): Pick<Employee, 'name' | 'email' | 'phone'> => ({
  name,
  ...Object.fromEntries(infos.map(info => [info.key, clean(info)])),
});

/** Whether the service has added somebody although its answer got lost. */
async function isThere({ name, email, phone }: ReturnType<typeof toBody>) {
  const { data } = await getRequest('employee/list', { 'filter[name]': name }, quiet);
  return readPage(data).items.some(
    one =>
      (email && one.email === email) ||
      (phone && one.phone && toNationalNumber(one.phone) === toNationalNumber(phone)),
  );
}

async function create(body: ReturnType<typeof toBody>) {
  const { data } = await postRequest('employee/create-employee', body, quiet);
  if (!data) throw new Error('No record in the reply');
}

/** Adds the contacts one after the other. Another run only sends those that are still missing. */
export function useContactRun(componentId: string, contacts: readonly ContactEntry[]) {
  const [results, setResults] = useState<Results>({});
  const [isFinished, setFinished] = useState(false);
  const { busy, submit } = useSubmit();
  const note = (id: string, result: Result) => setResults(held => ({ ...held, [id]: result }));

  async function add(contact: ContactEntry): Promise<Result> {
    const last = results[contact.id];
    const isUnsure = typeof last === 'object' && last.isUnsure;
    const body = toBody(contact);
    try {
      if (isUnsure && (await isThere(body))) return 'added';
      await unlessArrived(create(body), () => isThere(body));
      return 'added';
    } catch (error) {
      return { error: explainFailure(error), isUnsure: isUnsure || isUnclear(error) };
    }
  }

  async function run() {
    const session = getSession();
    for (const contact of contacts) {
      if (results[contact.id] === 'added') continue;
      // People may have left in the middle, or signed in to another workplace.
      if (!getShown().layouts.has(componentId) || session !== getSession()) break;
      note(contact.id, 'running');
      note(contact.id, await add(contact));
    }
    tellCreated('employee');
  }

  return {
    results,
    isFinished,
    /** Whether some of those that were to be added are not, or not yet. */
    isIncomplete: busy || Object.values(results).some(result => typeof result === 'object'),
    busy,
    run: () => submit(run, { onSent: () => setFinished(true) }),
  };
}
