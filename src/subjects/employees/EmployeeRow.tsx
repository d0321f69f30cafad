/*
 * Draws one employee and derives from the kind of list what the row shows and allows. Three flags
 * describe that kind: selecting several, choosing one, and only reading. With none of them set,
 * the row is a plain directory entry that may offer a phone call. `EmployeeRow` works out the note
 * and the call button, and `Mark` what stands at the end.
 */
import { StyleSheet } from 'react-native';
import { IconListSelected, IconPhoneCall } from '@/icons/lists';
import { IconRowChevron } from '@/icons/signs';
import { Messages } from '@/messages/lists';
import { formatDate } from '@/services/dates/dayLabels';
import { openLink } from '@/services/navigation/openLink';
import { handleDefaultEmail } from '@/services/words/text';
import type { Employee } from '@/state';
import { theme } from '@/theme';
import { useScale } from '@/theme/useScale';
import { IconButton } from '@/ui/buttons/IconButton';
import { Avatar } from '@/ui/cards/Avatar';
import { useIntl } from '@/ui/intl';
import { ListRow } from '@/ui/lists/ListRow';
import { Text } from '@/ui/Text';
import { useToday } from '@/ui/useToday';
import type { EmployeeListProps } from './useEmployeeList';

/** Lists of people who have read something also show when they did. */
type Shown = Employee & { readonly confirm_at?: string };

interface Props extends Pick<EmployeeListProps, 'multiSelect' | 'isNormalList' | 'isViewList'> {
  readonly employee: Shown;
  readonly isChosen: boolean;
  readonly onPress: () => void;
}

/**
 * The label joins the word for calling and the name with a colon. If the name is missing, the
 * colon goes too.
 */
function CallButton({ name, phone }: Pick<Employee, 'name' | 'phone'>) {
  const { formatMessage } = useIntl();
  return (
    <IconButton
      label={[formatMessage(Messages.call), name].filter(Boolean).join(': ')}
      onPress={() => openLink(`tel:${phone}`)}
      style={styles.call}
    >
      <IconPhoneCall />
    </IconButton>
  );
}

/** What the row shows at its end. */
function Mark({ employee, isChosen, multiSelect, isNormalList, isViewList }: Omit<Props, 'onPress'>) {
  const today = useToday();
  // Being read-only comes first: even with `multiSelect`, such a row shows the date of reading or
  // nothing.
  if (isViewList)
    return employee.confirm_at ? <Text look="note">{formatDate(employee.confirm_at, today)}</Text> : null;
  if (multiSelect) return isChosen && <IconListSelected />;
  return isNormalList && <IconRowChevron color={theme.colorNeutral40} />;
}

export function EmployeeRow({ onPress, ...look }: Props) {
  const { formatMessage } = useIntl();
  const scale = useScale();
  const { employee, isChosen, multiSelect, isNormalList, isViewList } = look;
  const { name, position, email, phone, is_not_login_before } = employee;
  // For somebody who has never logged in, the note about the invitation replaces the position.
  // Lists for choosing a person keep the position.
  const isInvited = !isNormalList && is_not_login_before && handleDefaultEmail(email);
  const isPlain = !multiSelect && !isNormalList && !isViewList;
  // A number with an asterisk, such as 09****21, can't be dialled, so it gets no button. Neither
  // do people who have never logged in.
  const canCall = isPlain && !is_not_login_before && Boolean(phone) && !phone?.includes('*');
  // Without `onPress` a read-only row doesn't react to presses, whatever the caller passed.
  return (
    <ListRow
      label={name}
      note={isInvited ? formatMessage(Messages.invited) : position}
      left={<Avatar user={employee} size={scale(100)} />}
      right={<Mark {...look} />}
      aside={canCall && <CallButton {...employee} />}
      choice={multiSelect ? 'checkbox' : undefined}
      isChosen={isChosen}
      onPress={isViewList ? undefined : onPress}
    />
  );
}

const styles = StyleSheet.create({
  // Aligns the icon with those of other rows.
  call: { marginRight: -theme.space.card },
});
