import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages, OpenShifts } from '@/messages/shifts';
import { tellCreated, tellRemoved, tellStored } from '@/records/stored';
import { useLoad } from '@/records/useLoad';
import { useRemoval } from '@/records/useRemoval';
import { useSubmit } from '@/records/useSubmit';
import { hasShiftEnded } from '@/services/dates/shiftTimes';
import { back, type PropsOf } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { askIfMeant } from '@/services/notices/ask';
import { behindSpinner } from '@/services/notices/overlays';
import { leadsOthers } from '@/services/session/roles';
import { selectors } from '@/state';
import { AppButton } from '@/ui/buttons/Button';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { Text } from '@/ui/Text';
import { OpenShiftFacts } from './OpenShiftFacts';
import { RegisteredEmployees } from './RegisteredEmployees';
import type { OpenShift } from './records';
import { hasTaken, takeOpenShift } from './takeOpenShift';
import { readCurrentShifts, useCurrentShifts } from './useCurrentShifts';

type Props = PropsOf<'DETAIL_OPEN_SHIFT'>;

/** What one can do with the shift: it closes afterwards. */
function useDecision({ componentId, data }: Props) {
  const { formatMessage } = useIntl();
  const organization = useSelector(selectors.getUserOrganization);
  const { busy, submit } = useSubmit();
  const removal = useRemoval(componentId);

  /** Some stand in at short notice, and register afterwards. Most have mistaken the day. */
  const askAboutEnded = () =>
    askIfMeant(formatMessage(OpenShifts.open_shift_ended), formatMessage(Messages.register_shift));
  async function register() {
    if (hasShiftEnded(data) && !(await askAboutEnded())) return;
    return submit(() => behindSpinner(takeOpenShift(data.id, organization)), {
      onSent() {
        showBriefMessage(formatMessage(Messages.registered_successfully));
        back(componentId);
        tellStored('openShift');
        tellCreated('employeeShift');
      },
      isRepeatable: true,
    });
  }

  const { shift_name: name = '', registered_employees: employees } = data;
  const remove = () =>
    removal.remove({
      name,
      question: employees
        ? formatMessage(OpenShifts.do_you_want_to_delete_open_shift, { employees, name })
        : undefined,
      seen: {
        shown: data,
        read: async () => (await readCurrentShifts([data]))[0],
        toValues: ({ registered_employees }: OpenShift) => registered_employees || 0,
      },
      path: 'open-shift/delete',
      body: { id: data.id },
      notice: Common.delete_shift_success,
      onRemoved() {
        tellRemoved('openShift', data.id);
        // Whoever had taken it has lost theirs.
        tellStored('employeeShift');
      },
    });
  return { busy: busy || removal.busy, register, remove, canRemove: leadsOthers(organization) };
}

/** Why nobody can register any more: others have the shift, or the user has it already. */
function Taken({ id }: Pick<Props['data'], 'id'>) {
  const { formatMessage } = useIntl();
  const user_id = useSelector(selectors.getUserOrganization)?.user_id;
  const { data: isOwn, isLoading, error, retry } = useLoad(() => hasTaken(id, user_id), String(id));
  if (isLoading) return null;
  if (error) return <FailedLoad isRow error={error} retry={retry} />;
  return (
    <Text look="note" align="center" style={styles.button}>
      {formatMessage(isOwn ? OpenShifts.open_shift_yours : OpenShifts.open_shift_taken)}
    </Text>
  );
}

/** An open shift, for employees who may register for it or for managers who offer it. */
export default function OpenShiftDetail(props: Props) {
  const { componentId, data, is_register } = props;
  const [current] = useCurrentShifts([data], Boolean(is_register));
  const shift = current ?? data;
  const { formatMessage } = useIntl();
  const { busy, register, remove, canRemove } = useDecision({ ...props, data: shift });
  const registration = current ? (
    <AppButton
      disabled={busy}
      style={styles.button}
      label={formatMessage(Messages.register_shift)}
      onPress={register}
    />
  ) : (
    <Taken id={shift.id} />
  );
  const deletion = canRemove && (
    <AppButton
      borderedError
      disabled={busy}
      style={styles.button}
      label={formatMessage(Common.delete)}
      onPress={remove}
    />
  );
  const button = is_register ? registration : deletion;
  return (
    <CardPage
      componentId={componentId}
      title={formatMessage(is_register ? Messages.register_shift : Common.shift_info)}
      foot={button}
    >
      <OpenShiftFacts shift={shift} isCurrent={Boolean(current)} />
      {!is_register && <RegisteredEmployees shift={shift} />}
    </CardPage>
  );
}

const styles = StyleSheet.create({ button: { flex: 1 } });
