import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { back, type PropsOf } from '@/services/navigation';
import { askIfSure } from '@/services/notices/ask';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { ButtonRow } from '@/ui/buttons/ButtonRow';
import { answering } from '@/ui/dialogs/answering';
import { BottomSheet } from '@/ui/dialogs/BottomSheet';
import { ScrollPart } from '@/ui/dialogs/ScrollPart';
import { FormAddress } from '@/ui/form/FormAddress';
import { FormInput } from '@/ui/form/FormInput';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { useUnsaved } from '@/ui/useUnsaved';
import type { NewItem } from '../props';
import { retype } from './setup';

/** Adds a department, a position or a branch to those that a new company will get, or changes a branch. */
export default function ItemForm(props: PropsOf<'MODAL_ADD_ITEM'>) {
  const { componentId, title, showAddress } = props;
  const { formatMessage } = useIntl();
  const edited = props.mode && props;
  const [item, setItem] = useState<NewItem>(edited?.data ?? { name: '' });
  const { errors, check } = useChecks({ name: !item.name.trim(), address: showAddress && !item.address });
  const answer = answering(componentId);
  const { name = '', address = '' } = edited?.data ?? {};
  useUnsaved(item.name !== name || (item.address ?? '') !== address);
  const change = (part: Partial<NewItem>) => setItem(held => ({ ...held, ...part }));

  const finish = (then: (item: NewItem) => void) =>
    answer(() => {
      back(componentId);
      then(item);
    });
  const keep = finish(props.mode ? props.cbUpdate : props.cb);
  const save = () => {
    if (check()) keep();
  };

  async function remove() {
    if (!edited) return;
    const content = formatMessage(Lists.do_you_want_to_delete, { name: edited.data.name });
    if (await askIfSure(content)) finish(edited.cbDelete)();
  }

  return (
    <BottomSheet label={title}>
      <ScrollPart style={styles.content}>
        <Text role="heading" look="title">
          {title}
        </Text>
        <FormInput
          required
          autoFocus={!edited}
          label={formatMessage(Lists.name)}
          value={item.name}
          onChangeText={name => change({ name })}
          onSubmitEditing={showAddress ? undefined : save}
          error={errors.name}
        />
        {showAddress && (
          <FormAddress
            required
            label={formatMessage(Common.address)}
            placeholder={formatMessage(Lists.enter_address_placeholder)}
            value={item.address ?? ''}
            onChangeText={address => change(retype(item, address))}
            onPlace={(address, { latitude, longitude }) =>
              change({ address, latlng: { lat: latitude, lng: longitude } })
            }
            error={errors.address}
          />
        )}
        {edited && <AppButton borderedError label={formatMessage(Common.delete)} onPress={remove} />}
      </ScrollPart>
      <View style={styles.foot}>
        <ButtonRow>
          <AppButton bordered label={formatMessage(Common.back)} onPress={answer()} />
          <AppButton label={formatMessage(edited ? Common.save : Common.create)} onPress={save} />
        </ButtonRow>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: theme.space.page },
  foot: { paddingTop: theme.space.section },
});
