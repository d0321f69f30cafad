/*
 * Asks which e-mail address and which number of a contact to use, with one group of radio buttons
 * for each kind. The state maps each kind to its chosen value; from it come the selected buttons,
 * the infos to return and whether OK can be pressed. Nothing reaches the caller until OK, which
 * closes the dialog first and then hands over a changed copy of the contact.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/dialogs';
import type { ContactEntry } from '@/services/device/contacts';
import { back } from '@/services/navigation';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { ButtonRow } from '@/ui/buttons/ButtonRow';
import { answering } from '@/ui/dialogs/answering';
import { DialogCard } from '@/ui/dialogs/DialogCard';
import { RadioButton } from '@/ui/fields/RadioButton';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';

interface Props {
  readonly item: ContactEntry;
  /** Called with the contact and its selected details, after the dialog has closed. */
  readonly onSelectCallback: (contact: ContactEntry) => void;
}

/**
 * Adds the dialog to the typed routes, so that gotoRoute checks the props passed for this name.
 */
declare module '@/services/navigation' {
  interface ScreenProps {
    SELECT_CONTACT_PHONE_EMAIL_MODAL: Props;
  }
}

/**
 * The order here is both that of the groups on screen and that of the infos handed back.
 */
const groups = [
  { key: 'email', title: Common.email },
  { key: 'phone', title: Common.phone_number },
] as const;
/**
 * A kind that is missing and one set to undefined mean the same: nothing chosen.
 */
type Chosen = Readonly<Partial<Record<'email' | 'phone', string>>>;

/**
 * A contact that needs a choice starts empty. Otherwise each kind starts with its last value,
 * since later entries overwrite earlier ones: phones 0901 and 0902 give 0902.
 */
const startOf = ({ need_select, infos }: ContactEntry): Chosen =>
  need_select ? {} : Object.fromEntries(infos.map(({ key, value }) => [key, value]));

/** Keeps at most one e-mail address and one number of a contact. Pressing a selected one deselects it. */
export default function SelectContactModal({
  item,
  onSelectCallback,
  componentId,
}: Props & { readonly componentId?: string }) {
  const { formatMessage } = useIntl();
  const [chosen, setChosen] = useState(() => startOf(item));
  // Leaves out kinds without a value, so an empty list means that nothing is chosen, and OK is
  // disabled.
  const infos = groups.flatMap(({ key }) => {
    const value = chosen[key];
    return value ? [{ key, value }] : [];
  });
  // Cancel and OK share this one answer; Cancel calls it without a step of its own.
  const answer = answering(componentId);
  const finish = answer(() => {
    back(componentId);
    // need_select becomes false because the choice has now been made. The contact passed in stays
    // unchanged.
    onSelectCallback({ ...item, need_select: false, infos });
  });

  const list = groups.map(({ key, title }) => {
    // A value stored twice for the same contact gets one button. This also keeps the keys below
    // unique.
    const values = [...new Set(item.infos.filter(info => info.key === key).map(({ value }) => value))];
    return (
      values.length > 0 && (
        <View key={key} role="radiogroup" aria-label={formatMessage(title)}>
          <Text look="note" bold>
            {formatMessage(title)}
          </Text>
          {values.map(value => (
            <RadioButton
              key={value}
              label={value}
              selected={chosen[key] === value}
              onPress={() => setChosen({ ...chosen, [key]: chosen[key] === value ? undefined : value })}
              style={styles.row}
            />
          ))}
        </View>
      )
    );
  });

  return (
    <DialogCard
      title={formatMessage(Messages.select_at_least_one_field)}
      content={<View style={styles.list}>{list}</View>}
    >
      <ButtonRow>
        <AppButton label={formatMessage(Common.cancel)} bordered onPress={answer()} />
        <AppButton label={formatMessage(Common.ok)} disabled={infos.length === 0} onPress={finish} />
      </ButtonRow>
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  list: {
    gap: theme.space.page,
    paddingVertical: theme.space.page,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: theme.colorNeutral10,
  },
  row: { flexDirection: 'row-reverse', justifyContent: 'space-between' },
});
