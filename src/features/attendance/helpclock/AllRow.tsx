import { StyleSheet, View } from 'react-native';
import { IconReload } from '@/icons/attendance';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/helpClock';
import { Messages as Lists } from '@/messages/lists';
import { Form } from '@/platform/files/form';
import { checkIsSeen } from '@/records/checkIsSeen';
import { tellStored } from '@/records/stored';
import { useSubmit } from '@/records/useSubmit';
import { writeDate } from '@/services/dates';
import { showBriefMessage } from '@/services/notices';
import { NotSent } from '@/services/notices/failures';
import { behindSpinner } from '@/services/notices/overlays';
import { theme } from '@/theme';
import { IconButton } from '@/ui/buttons/IconButton';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { ClockBox } from './ClockBox';
import { postForOther, readHelper } from './postForOther';
import { askToUntick } from './questions';
import type { ClockEvent } from './useHelpClock';
import type { HelpList } from './useHelpList';

interface Props {
  readonly list: HelpList;
}

/** Clocks everybody in the list in or out, also those who aren't in sight. */
export function AllRow({ list }: Props) {
  const { formatMessage } = useIntl();
  const { busy, submit } = useSubmit();
  const { shift, scope, flags, pages } = list;
  const day = writeDate(pages.rows[0]?.working_day);

  /** The form names no day: the service takes its own. */
  function checkDay() {
    if (list.hasEnded()) throw new NotSent(formatMessage(Messages.day_has_ended, { day }));
  }
  async function send(event: ClockEvent, isOn: boolean) {
    checkDay();
    // A colleague may have corrected one of the times that would be gone.
    if (isOn)
      await checkIsSeen({
        shown: pages.rows,
        read: pages.again,
        toValues: rows => Object.fromEntries(rows.map(row => [row.id, row[`${event}_time`]])),
      });
    const { network, marks } = await readHelper();
    const form = new Form([
      ...Object.entries(scope),
      ['shift_key', shift?.shift_key ?? ''],
      ...network,
      ...marks,
      [`is_help_${event}_all_shift`, 1],
      ['help_type', isOn ? 'uncheck' : 'check'],
    ]);
    return postForOther('employee/on-working', form, undefined, checkDay);
  }
  async function toggle(event: ClockEvent, isOn: boolean) {
    if (isOn && !list.hasEnded() && !(await askToUntick(event, formatMessage(Messages.everybody)))) return;
    await submit(() => behindSpinner(send(event, isOn)), {
      onSent(accepted) {
        if (!accepted) return;
        tellStored('employeeShift');
        showBriefMessage(formatMessage(Common.Edit_success));
      },
    });
  }
  const box = (event: ClockEvent, isOn: boolean, name: string) => (
    <ClockBox
      name={`${formatMessage(Common.all)}: ${name}`}
      time={[name]}
      isOn={isOn}
      disabled={busy || !(flags || list.isOver)}
      onPress={() => void toggle(event, isOn)}
    />
  );
  return (
    <View style={styles.row}>
      <View style={styles.all}>
        <Text look="note" bold>
          {formatMessage(Common.all).toUpperCase()}
        </Text>
        <Text look="caption">{day}</Text>
      </View>
      {box('checkin', Boolean(flags?.is_all_checkin), formatMessage(Common.clock_in))}
      {box('checkout', Boolean(flags?.is_all_checkout), formatMessage(Common.clock_out))}
      <View style={styles.end}>
        {list.isOver && (
          <IconButton label={formatMessage(Lists.reload)} onPress={pages.reload}>
            <IconReload color={theme.colorPrimary} />
          </IconButton>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: theme.space.page,
    paddingVertical: theme.space.tight,
    backgroundColor: theme.background,
  },
  all: { flex: 1 },
  end: { width: theme.touch },
});
