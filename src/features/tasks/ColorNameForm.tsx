import { useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { Messages as Dialogs } from '@/messages/dialogs';
import { Messages as Lists } from '@/messages/lists';
import { back, type PropsOf } from '@/services/navigation';
import { behindSpinner } from '@/services/notices/overlays';
import { FormInput } from '@/ui/form/FormInput';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import { offerActions } from '@/ui/showActionSheet';
import { useBackKey } from '@/ui/useBackKey';
import { useSubmit } from '@/ui/useSubmit';
import { ColorChoice } from './ColorChoice';

/** A name and its colour: of a status, or of a label. */
export default function ColorNameForm({ componentId, title, item = {}, onSave }: PropsOf<'COLOR_NAME'>) {
  const { formatMessage } = useIntl();
  const [name, setName] = useState(item.name ?? '');
  const [color, setColor] = useState(item.color);
  const { busy, submit } = useSubmit();
  const leave = () => back(componentId);

  const save = () =>
    submit(() => behindSpinner(onSave({ name: name.trim(), color })), {
      onSent: leave,
      isRepeatable: Boolean(item.id),
    });
  const isChanged = name !== '' && (name !== item.name || color !== item.color);
  const ask = () =>
    offerActions([
      { label: Common.save, onPress: save },
      { label: Dialogs.discard_change, onPress: leave, isDanger: true },
    ]);
  useBackKey(componentId, isChanged ? ask : undefined);
  return (
    <FormPage
      componentId={componentId}
      title={title}
      asksToClose={false}
      buttons={[{ label: formatMessage(item.id ? Common.save : Common.add), disabled: busy, onPress: save }]}
    >
      <FormInput
        autoFocus
        maxLength={200}
        label={formatMessage(Lists.name)}
        placeholder={formatMessage(Lists.enter_text)}
        value={name}
        onChangeText={setName}
      />
      <ColorChoice chosen={color} onChoose={setColor} />
    </FormPage>
  );
}
