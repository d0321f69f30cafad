import { useEffect, useState } from 'react';
import { Messages } from '@/messages/common';
import { keptFiles } from '@/platform/files/keptFiles';
import { type Attachment, getKeptName, getMimeType } from '@/services/files/attachment';
import { showBriefMessage } from '@/services/notices';
import { notify } from '@/services/reporting/crashReporter';
import { useIntl } from '../intl';

type Status = 'checking' | 'away' | 'fetching' | 'here';

/** A document of the service: a first press fetches it to the phone, the next one opens it. */
export function useStoredFile(file: Attachment) {
  const { formatMessage } = useIntl();
  const name = getKeptName(file);
  const url = file.url || file.path;
  const [status, setStatus] = useState<Status>('checking');
  const [progress, setProgress] = useState(0);

  useEffect(() => {
    let isCurrent = true;
    const show = (isKept: boolean) => isCurrent && setStatus(isKept ? 'here' : 'away');
    keptFiles.has(name).then(show, () => show(false));
    return () => {
      isCurrent = false;
    };
  }, [name]);

  /** Runs a step that ends with the given status. */
  async function run(step: () => Promise<void>, running: Status) {
    setStatus(running);
    try {
      await step();
      setStatus('here');
    } catch (error) {
      notify(error);
      showBriefMessage(formatMessage(Messages.something_wrong));
      // The system may have deleted it in the meantime.
      setStatus((await keptFiles.has(name).catch(() => false)) ? 'here' : 'away');
    }
  }

  function fetch() {
    setProgress(0);
    return run(() => keptFiles.fetch(name, url, setProgress), 'fetching');
  }
  const open = () => run(() => keptFiles.open(name, url, getMimeType(file)), 'here');

  const steps = { here: open, away: fetch, checking: undefined, fetching: undefined };
  return { status, progress, press: steps[status] };
}
