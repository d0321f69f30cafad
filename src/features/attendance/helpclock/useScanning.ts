import { useRef } from 'react';
import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/helpClock';
import { Messages as Lists } from '@/messages/lists';
import { Form } from '@/platform/files/form';
import { tellStored } from '@/records/stored';
import { useSubmit } from '@/records/useSubmit';
import { formatShiftTime } from '@/services/dates/shiftTimes';
import { startStopwatch } from '@/services/dates/stopwatch';
import { back, getComponentId, gotoRoute } from '@/services/navigation';
import { askWhether } from '@/services/notices/ask';
import { explainFailure } from '@/services/notices/failures';
import { behindSpinner } from '@/services/notices/overlays';
import { showFailure } from '@/services/notices/serviceAlerts';
import { getRequest } from '@/services/rest/restClient';
import { isUnclear, RestError } from '@/services/rest/restError';
import type { ClockedByCode } from '../endpoints';
import { postForOther, readHelper } from './postForOther';
import type { ChosenShift } from './useHelpList';

const path = 'shift/admin-clock-in-out-by-qrcode';

async function toForm(shift: ChosenShift, code: string) {
  const { network, marks } = await readHelper();
  return new Form([
    ['shift_id', shift.shift_id ?? shift.id],
    ['qrcode', code],
    ...network,
    ...marks,
    ['clock_in_out_without_type', 1],
  ]);
}

/** The answer doesn't tell whether it was a clock-in or a clock-out, but their shift does. */
async function readTime({ shift_key }: ChosenShift, name = '') {
  const query = { is_help_check_shift: 1, is_from_admin: 1, shift_key, 'filter[name]': name };
  const { data } = await getRequest('employee/on-working', query, { quiet: true });
  const [row, ...namesakes] = data?.items?.filter(({ employee }) => employee?.name === name) ?? [];
  if (!row?.checkin_time || namesakes.length) return;
  const label = getIntl().formatMessage(row.checkout_time ? Common.clock_out : Common.clock_in);
  return `${label}: ${formatShiftTime(row.checkout_time || row.checkin_time, row)}`;
}

/** Whether to go on with the next code. */
async function tellClocked(chosen: ChosenShift, { user, shift }: ClockedByCode = {}) {
  const { formatMessage } = getIntl();
  const lines = [
    await behindSpinner(readTime(chosen, user?.name)).catch(() => undefined),
    user?.name && `${formatMessage(Lists.name)}: ${user.name}`,
    shift?.name && `${formatMessage(Common.shift_name)}: ${shift.name}`,
  ];
  return askWhether({
    title: formatMessage(Messages.quick_clock_successful),
    content: lines.filter(Boolean).join('\n'),
    modalType: 'success',
    leftButtonText: formatMessage(Common.continue),
    rightButtonText: formatMessage(Common.close),
    cancelable: false,
  });
}

/** Who still holds up their phone after the next one was scanned would be clocked out again. */
const NOT_AGAIN_MS = 60_000;

/** Clocks people by their codes, one after the other, until the scanner is closed. */
export function useScanning(chosen: ChosenShift | undefined, choose: () => Promise<ChosenShift | undefined>) {
  const { submit } = useSubmit();
  const isTaking = useRef(false);
  /** By code, for how long people have known that they are clocked. Whoever opens the scanner anew means it. */
  const ages = useRef(new Map<string, () => number>());
  const isDone = (code: string) => (ages.current.get(code)?.() ?? NOT_AGAIN_MS) < NOT_AGAIN_MS;

  /** Resolves to whether to go on. After a lost answer the list has to be looked at first. */
  async function take(shift: ChosenShift, code: string) {
    let goesOn = false;
    async function send() {
      const form = await toForm(shift, code);
      return behindSpinner(postForOther(path, form)).catch(error => {
        goesOn = error instanceof RestError && !isUnclear(error);
        throw error;
      });
    }
    await submit(send, {
      async onSent(accepted) {
        if (accepted) tellStored('employeeShift');
        goesOn = accepted ? await tellClocked(shift, accepted.data) : true;
        if (accepted) ages.current.set(code, startStopwatch());
      },
      // The next code waits until this was read.
      onRefused: error => showFailure({ content: explainFailure(error) }),
    });
    isTaking.current = false;
    return goesOn;
  }

  return async () => {
    const shift = chosen ?? (await choose());
    if (!shift) return;
    ages.current.clear();
    gotoRoute('SCAN_QRCODE', {
      closeOnRead: false,
      onSuccess(code) {
        // The camera goes on while the service answers and the user reads.
        if (isTaking.current || isDone(code)) return false;
        isTaking.current = true;
        const scanner = getComponentId();
        void take(shift, code).then(goesOn => goesOn || back(scanner));
      },
    });
  };
}
