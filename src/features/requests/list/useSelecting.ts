import { useState } from 'react';
import { Messages } from '@/messages/requestList';
import { showBriefMessage } from '@/services/notices';
import type { EmployeeRequest } from '@/state';
import { isSameId } from '@/state/rows';
import { useIntl } from '@/ui/intl';

/** The requests to decide at once. Only what is still listed counts, and what the user can decide. */
export function useSelecting(rows: readonly EmployeeRequest[]) {
  const { formatMessage } = useIntl();
  const [chosen, setChosen] = useState<readonly EmployeeRequest[]>();
  const isIn = (list: readonly EmployeeRequest[], { id }: EmployeeRequest) =>
    list.some(other => isSameId(other.id, id));
  const selected = chosen && rows.filter(request => isIn(chosen, request));

  return {
    /** Undefined outside of select mode. */
    selected,
    start: () => setChosen([]),
    stop: () => setChosen(undefined),
    clear: () => setChosen(held => held && []),
    selectAll: () => setChosen(rows.filter(({ is_approvable }) => is_approvable)),
    toggle(request: EmployeeRequest) {
      if (!request.is_approvable) return showBriefMessage(formatMessage(Messages.request_is_readonly));
      if (!selected) return;
      const others = selected.filter(({ id }) => !isSameId(id, request.id));
      setChosen(others.length < selected.length ? others : [...selected, request]);
    },
  };
}
