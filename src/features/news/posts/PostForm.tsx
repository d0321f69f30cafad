import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/news';
import type { PropsOf } from '@/services/navigation';
import { isUserBranch, isUserRegion } from '@/services/session/roles';
import { selectors } from '@/state';
import { SwitchRow } from '@/ui/fields/SwitchRow';
import { DocumentPicker } from '@/ui/files/DocumentPicker';
import { useFiles } from '@/ui/files/useFiles';
import { Disclosure } from '@/ui/form/Disclosure';
import { FormInput } from '@/ui/form/FormInput';
import { FormRichText } from '@/ui/form/FormRichText';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import { Audience } from './Audience';
import { CategoryField } from './CategoryField';
import { type Draft, getMessage, toDraft } from './postBody';
import { useSavePost } from './useSavePost';

/** Writes a news post, or changes one. */
export default function PostForm({ componentId, ...opened }: PropsOf<'ADD_INFORMATION'>) {
  const { data } = opened;
  const { formatMessage } = useIntl();
  const organization = useSelector(selectors.getUserOrganization);
  const isRequired = { region: isUserRegion(organization), branch: isUserBranch(organization) };
  const [changes, setChanges] = useState<Partial<Draft>>({});
  const draft = { ...toDraft(data), ...changes };
  const change = (part: Partial<Draft>) => setChanges(held => ({ ...held, ...part }));
  const files = useFiles(data?.files?.map(file => ({ ...file, path: file.path ?? file.url })));
  const { busy, save } = useSavePost(opened, componentId);
  const fileCount = files.useValue(now => now.files.length + now.waiting);
  const { errors, check } = useChecks({
    title: !draft.title.trim() && !getMessage(draft, data) && !fileCount,
    category: !draft.category,
    region: isRequired.region && !draft.regions.length,
    branch: isRequired.branch && !draft.branches.length,
  });

  const { regions, branches, departments, employees } = draft;
  const isNarrowed = [regions, branches, departments, employees].some(({ length }) => length > 0);
  const isDemanded = isRequired.region || isRequired.branch;
  const button = {
    label: formatMessage(data ? Common.save : Common.send),
    disabled: busy,
    onPress: () => (check() ? save(changes, files) : undefined),
  };
  return (
    <FormPage componentId={componentId} title={formatMessage(Messages.list_informations)} buttons={[button]}>
      <FormInput
        label={formatMessage(Common.title)}
        placeholder={formatMessage(Common.title)}
        value={draft.title}
        error={errors.title}
        onChangeText={title => change({ title })}
      />
      <CategoryField
        selected={draft.category}
        error={errors.category}
        onSelect={category => change({ category })}
      />
      <Disclosure
        label={formatMessage(Messages.advanced)}
        isOpenAtFirst={isNarrowed}
        isAlwaysOpen={isDemanded}
      >
        <Audience draft={draft} change={change} errors={errors} isRequired={isRequired} />
      </Disclosure>
      <DocumentPicker label={formatMessage(Common.attachments)} files={files} />
      <FormRichText
        label={formatMessage(Common.content)}
        placeholder={formatMessage(Common.type_content)}
        initialContentHTML={getMessage(draft, data)}
        onDoneEditing={html => html && html !== getMessage(draft, data) && change({ message: html })}
      />
      <SwitchRow
        label={formatMessage(Messages.pin_information)}
        isOn={draft.isPinned}
        onToggle={isPinned => change({ isPinned })}
      />
      <SwitchRow
        label={formatMessage(Messages.require_confirmation_seen)}
        note={formatMessage(Messages.require_confirmation_seen_content)}
        isOn={draft.isReadRequired}
        onToggle={isReadRequired => change({ isReadRequired })}
      />
    </FormPage>
  );
}
