import { Messages as Common } from '@/messages/common';
import { Messages as Dialogs } from '@/messages/dialogs';
import { Messages as Lists } from '@/messages/lists';
import { isSame } from '@/records/isSame';
import { useSubmit } from '@/records/useSubmit';
import { back, type PropsOf } from '@/services/navigation';
import { behindSpinner } from '@/services/notices/overlays';
import { FormInput } from '@/ui/form/FormInput';
import { useEdits } from '@/ui/form/useEdits';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import { offerActions } from '@/ui/showActionSheet';
import { useUnsaved } from '@/ui/useUnsaved';
import { ColorChoice } from './ColorChoice';
import { toColorName } from './colorName';
import type { NamedColor } from './props';

/** A name and its colour: of a status, or of a label. */
export default function ColorNameForm({ componentId, title, item = {}, onSave }: PropsOf<'COLOR_NAME'>) {
  const { formatMessage } = useIntl();
  const { values, change, edits } = useEdits<NamedColor>(toColorName(item));
  const { name = '', color } = values;
  const { busy, submit } = useSubmit();
  const leave = () => back(componentId);

  const save = () =>
    submit(() => behindSpinner(onSave({ name: name.trim(), color }, edits)), { onSent: leave });
  const isChanged = name !== '' && !isSame(values, edits.shown);
  const ask = () =>
    offerActions([
      { label: Common.save, onPress: save },
      { label: Dialogs.discard_change, onPress: leave, isDanger: true },
    ]);
  useUnsaved(isChanged, { ask });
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
        onChangeText={text => change({ name: text })}
      />
      <ColorChoice chosen={color} onChoose={chosen => change({ color: chosen })} />
    </FormPage>
  );
}
