import { useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/news';
import { createOnce } from '@/records/createOnce';
import { useSubmit } from '@/records/useSubmit';
import { back, type PropsOf } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { NotSent } from '@/services/notices/failures';
import { behindSpinner } from '@/services/notices/overlays';
import { getRequest, readPage } from '@/services/rest/restClient';
import { isSameText } from '@/services/words/text';
import type { Unit } from '@/state';
import CustomConfirmModal from '@/ui/dialogs/CustomConfirmModal';
import { TextInput } from '@/ui/fields/TextInput';
import { useIntl } from '@/ui/intl';
import { useUnsaved } from '@/ui/useUnsaved';

/** A category needs the section that it belongs to: without one, no form would offer it. */
async function addCategory(name: string, refusal: string) {
  const { data } = await getRequest('news/list-section', { type: 'announcement' });
  const [section] = readPage(data).items;
  if (!section) throw new NotSent(refusal);
  return createOnce(
    'news/add-category',
    { name, section_id: section.id },
    {
      path: 'message/category-list',
      isSent: (category: Unit) => isSameText(category.name, name),
    },
  );
}

/** Adds a category of news posts. */
export default function CategoryForm({ componentId }: PropsOf<'CREATE_CATEGORY_MODAL'>) {
  const { formatMessage } = useIntl();
  const [typed, setName] = useState('');
  const { submit } = useSubmit();
  useUnsaved(typed !== '');
  const name = typed.trim();

  const create = () =>
    name &&
    submit<unknown>(() => behindSpinner(addCategory(name, formatMessage(Common.something_wrong))), {
      onSent() {
        showBriefMessage(formatMessage(Common.Add_success));
        back(componentId);
      },
    });
  return (
    <CustomConfirmModal
      componentId={componentId}
      title={formatMessage(Messages.new_category)}
      content={
        <TextInput
          autoFocus
          placeholder={formatMessage(Messages.type_a_category)}
          value={typed}
          onChangeText={setName}
          returnKeyType="done"
          onSubmitEditing={create}
        />
      }
      leftButtonText={formatMessage(Common.create)}
      onPressLeftButton={create}
      rightButtonText={formatMessage(Common.cancel)}
    />
  );
}
