import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/news';
import { toAttachment } from '@/services/files/attachment';
import { hasChanged } from '@/services/files/fileStore';
import type { PropsOf } from '@/services/navigation';
import { isUserBranch, isUserRegion } from '@/services/session/roles';
import { selectors } from '@/state';
import { SwitchRow } from '@/ui/fields/SwitchRow';
import { DocumentPicker } from '@/ui/files/DocumentPicker';
import { useFiles } from '@/ui/files/useFiles';
import { Disclosure } from '@/ui/form/Disclosure';
import { FormInput } from '@/ui/form/FormInput';
import { FormRichText } from '@/ui/form/FormRichText';
import { useEdits } from '@/ui/form/useEdits';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import { Audience } from './Audience';
import { CategoryField } from './CategoryField';
import { toValues } from './postValues';
import { useSavePost } from './useSavePost';

/** Writes a news post, or changes one. */
export default function PostForm({ componentId, ...opened }: PropsOf<'ADD_INFORMATION'>) {
  const { data } = opened;
  const { formatMessage } = useIntl();
  const organization = useSelector(selectors.getUserOrganization);
  const isRequired = { region: isUserRegion(organization), branch: isUserBranch(organization) };
  const files = useFiles(data?.files?.map(toAttachment));
  const { busy, save } = useSavePost(opened, componentId);
  const fileCount = files.useValue(now => now.files.length + now.waiting);
  const { values, change, errors, check, asksToClose, edits } = useEdits(toValues(data), now => ({
    title: !now.title.trim() && !now.message && !fileCount,
    category: !now.category,
    region: isRequired.region && !now.regions.length,
    branch: isRequired.branch && !now.branches.length,
  }));

  const { regions, branches, departments, employees, message } = values;
  const isNarrowed = [regions, branches, departments, employees].some(({ length }) => length > 0);
  const isDemanded = isRequired.region || isRequired.branch;
  const button = {
    label: formatMessage(data ? Common.save : Common.send),
    disabled: busy,
    onPress: () => (check() ? save(edits, files) : undefined),
  };
  return (
    <FormPage
      componentId={componentId}
      title={formatMessage(Messages.list_informations)}
      asksToClose={files.useValue(hasChanged) ? undefined : asksToClose}
      buttons={[button]}
    >
      <FormInput
        label={formatMessage(Common.title)}
        placeholder={formatMessage(Common.title)}
        value={values.title}
        error={errors.title}
        onChangeText={title => change({ title })}
      />
      <CategoryField
        selected={values.category}
        error={errors.category}
        onSelect={category => change({ category })}
      />
      <Disclosure
        label={formatMessage(Messages.advanced)}
        isOpenAtFirst={isNarrowed}
        isAlwaysOpen={isDemanded}
      >
        <Audience values={values} change={change} errors={errors} isRequired={isRequired} />
      </Disclosure>
      <DocumentPicker label={formatMessage(Common.attachments)} files={files} />
      <FormRichText
        label={formatMessage(Common.content)}
        placeholder={formatMessage(Common.type_content)}
        initialContentHTML={message}
        onDoneEditing={html => html !== message && change({ message: html })}
      />
      <SwitchRow
        label={formatMessage(Messages.pin_information)}
        isOn={values.isPinned}
        onToggle={isPinned => change({ isPinned })}
      />
      <SwitchRow
        label={formatMessage(Messages.require_confirmation_seen)}
        note={formatMessage(Messages.require_confirmation_seen_content)}
        isOn={values.isReadRequired}
        onToggle={isReadRequired => change({ isReadRequired })}
      />
    </FormPage>
  );
}
