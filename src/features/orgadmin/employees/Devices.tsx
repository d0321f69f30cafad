import { ScrollView, StyleSheet, View } from 'react-native';
import { IconMobilePhone } from '@/icons/signIn';
import { IconTrash } from '@/icons/signs';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/employees';
import { Messages as Lists } from '@/messages/lists';
import { useSubmit } from '@/records/useSubmit';
import { showBriefMessage } from '@/services/notices';
import { askIfSure } from '@/services/notices/ask';
import type { EmployeeDetail, Id } from '@/state';
import { theme } from '@/theme';
import { IconButton } from '@/ui/buttons/IconButton';
import { useIntl } from '@/ui/intl';
import { EmptyState } from '@/ui/states/EmptyState';
import { Text } from '@/ui/Text';
import { sendRemoval } from './calls';

interface Props {
  readonly record: EmployeeDetail;
  readonly canRemove: boolean;
  /** Called with the record after a phone was removed from it. */
  readonly onChange: (record: EmployeeDetail) => void;
}

function usePhoneRemoval({ record, onChange }: Props) {
  const { formatMessage } = useIntl();
  const { submit } = useSubmit();
  return async (id: Id) => {
    if (!(await askIfSure(formatMessage(Messages.delete_todo)))) return;
    await submit(() => sendRemoval('employee/delete-mobile-timekeeper', { id }), {
      onSent() {
        const mobile = record.time_keeper?.mobile?.filter(phone => phone.id !== id);
        onChange({ ...record, time_keeper: { ...record.time_keeper, mobile } });
        showBriefMessage(formatMessage(Common.Delete_success));
      },
      onRefused: () => showBriefMessage(formatMessage(Messages.delete_failed)),
      isRepeatable: true,
    });
  };
}

const Cells = ({ texts }: { readonly texts: readonly [number: string, name?: string, system?: string] }) =>
  texts.map((text, column) => (
    <Text key={column} look="note" color="secondary" style={column === 0 ? styles.number : styles.cell}>
      {text}
    </Text>
  ));

/** The phones with which an employee may clock in. */
export function Devices(props: Props) {
  const { formatMessage } = useIntl();
  const remove = usePhoneRemoval(props);
  const phones = props.record.time_keeper?.mobile ?? [];
  if (!phones.length)
    return (
      <EmptyState
        icon={<IconMobilePhone width={52} height={88} color={theme.colorSecondary40} />}
        emptyLabel={formatMessage(Messages.no_login_devices)}
      />
    );
  return (
    <ScrollView>
      <View style={[styles.row, styles.head]}>
        <Cells
          texts={[
            formatMessage(Lists.ordinal_number),
            formatMessage(Lists.name),
            formatMessage(Common.operating_system),
          ]}
        />
        {props.canRemove && <View style={styles.button} />}
      </View>
      {phones.map(({ id, name, os }, at) => (
        <View key={id} style={styles.row}>
          <Cells texts={[`${at + 1}`, name, os]} />
          {props.canRemove && (
            <IconButton
              label={[formatMessage(Common.delete), name].filter(Boolean).join(': ')}
              onPress={() => remove(id)}
            >
              <IconTrash color={theme.colorError} />
            </IconButton>
          )}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.label,
    paddingHorizontal: theme.space.page,
    borderBottomWidth: 1,
    borderColor: theme.colorNeutral10,
  },
  head: { backgroundColor: theme.background },
  number: { width: 36 },
  cell: { flex: 1 },
  button: { width: theme.touch },
});
