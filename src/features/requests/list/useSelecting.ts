import type { useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/requestList';
import type { Pages } from '@/records/usePages';
import { showBriefMessage } from '@/services/notices';
import { behindSpinner } from '@/services/notices/overlays';
import type { EmployeeRequest } from '@/state';
import { isSameId, isSet } from '@/state/rows';
import { useIntl } from '@/ui/intl';

type Chosen = ReturnType<typeof useState<readonly EmployeeRequest[]>>;

/** The requests to decide at once. Only what is still listed counts, and what the user can decide. */
export function useSelecting({ rows, all }: Pages<EmployeeRequest>, [chosen, setChosen]: Chosen) {
  const { formatMessage } = useIntl();
  // There may be thousands of both.
  const listed = new Set(chosen && rows.map(({ id }) => String(id)));
  const selected = chosen?.filter(({ id }) => listed.has(String(id)));

  return {
    /** Undefined outside of select mode. */
    selected,
    start: () => setChosen([]),
    stop: () => setChosen(undefined),
    /** Also those that nobody has scrolled to yet. */
    async selectAll() {
      const listed = await behindSpinner(all());
      if (!listed) return showBriefMessage(formatMessage(Common.something_wrong));
      setChosen(listed.filter(({ is_approvable }) => isSet(is_approvable)));
    },
    toggle(request: EmployeeRequest) {
      if (!isSet(request.is_approvable)) return showBriefMessage(formatMessage(Messages.request_is_readonly));
      if (!selected) return;
      const others = selected.filter(({ id }) => !isSameId(id, request.id));
      setChosen(others.length < selected.length ? others : [...selected, request]);
    },
  };
}
