import { useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/requestList';
import type { Pages } from '@/records/usePages';
import { showBriefMessage } from '@/services/notices';
import { behindSpinner } from '@/services/notices/overlays';
import type { EmployeeRequest } from '@/state';
import { isSameId, isSet } from '@/state/rows';
import { useIntl } from '@/ui/intl';

interface Chosen {
  /** From which they were chosen. */
  readonly list: string;
  readonly requests: readonly EmployeeRequest[];
}

/** The requests to decide at once. Only what is still in this `list` counts, and what the user can decide. */
export function useSelecting({ rows, all }: Pages<EmployeeRequest>, list: string) {
  const { formatMessage } = useIntl();
  const [chosen, setChosen] = useState<Chosen>();
  const select = (requests: readonly EmployeeRequest[]) => setChosen({ list, requests });
  // There may be thousands of both.
  const listed = new Set(chosen?.list === list ? rows.map(({ id }) => String(id)) : []);
  const selected = chosen?.requests.filter(({ id }) => listed.has(String(id)));

  return {
    /** Undefined outside of select mode. */
    selected,
    start: () => select([]),
    stop: () => setChosen(undefined),
    clear: () => setChosen(held => held && { ...held, requests: [] }),
    /** Also those that nobody has scrolled to yet. */
    async selectAll() {
      const requests = await behindSpinner(all());
      if (!requests) return showBriefMessage(formatMessage(Common.something_wrong));
      select(requests.filter(({ is_approvable }) => isSet(is_approvable)));
    },
    toggle(request: EmployeeRequest) {
      if (!isSet(request.is_approvable)) return showBriefMessage(formatMessage(Messages.request_is_readonly));
      if (!selected) return;
      const others = selected.filter(({ id }) => !isSameId(id, request.id));
      select(others.length < selected.length ? others : [...selected, request]);
    },
  };
}
