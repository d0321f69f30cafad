import { useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/news';
import { back, type PropsOf } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { NotSent } from '@/services/notices/failures';
import { behindSpinner } from '@/services/notices/overlays';
import { changeRecord, readAs } from '@/services/rest/changeRecord';
import { createOnce } from '@/services/rest/createOnce';
import { postRequest } from '@/services/rest/restClient';
import { getDecodeUriContent, isSameText } from '@/services/words/text';
import { SwitchRow } from '@/ui/fields/SwitchRow';
import { DocumentPicker } from '@/ui/files/DocumentPicker';
import { useFiles } from '@/ui/files/useFiles';
import { FormInput } from '@/ui/form/FormInput';
import { FormRichText } from '@/ui/form/FormRichText';
import { FormTextArea } from '@/ui/form/FormTextArea';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import { tellCreated, tellStored } from '@/ui/stored';
import { useSubmit } from '@/ui/useSubmit';
import type { CompanyRule } from '../props';
import { CoverField } from './CoverField';
import { type Draft, toDraft, toForm, toStored } from './ruleBody';

const toPicture = (url: string) => ({ path: url, url, mime: 'image/jpeg' });

/** Writes a rule, or changes one. */
export default function RuleForm({ componentId, data }: PropsOf<'ADD_RULE'>) {
  const { formatMessage } = useIntl();
  const [changes, setChanges] = useState<Partial<Draft>>({});
  const draft = { ...toDraft(data), ...changes };
  const change = (part: Partial<Draft>) => setChanges(held => ({ ...held, ...part }));
  const files = useFiles(data?.files?.map(file => ({ ...file, path: file.path ?? file.url })));
  const { busy, submit } = useSubmit();
  const content = draft.description ?? getDecodeUriContent(data?.description ?? '');
  const cover = draft.photo ?? (draft.storedCover ? toPicture(draft.storedCover) : undefined);
  const fileCount = files.useValue(now => now.files.length + now.waiting);
  const { errors, check } = useChecks({
    title: !`${draft.title}${draft.summary}`.trim() && !content && !cover && !fileCount,
  });

  async function create() {
    const { data: saved } = await createOnce('news/add-news', await toForm(draft, files), {
      path: 'news/list-news',
      query: { type: 'rule' },
      isOwn: ({ title }) => isSameText(title, draft.title),
    });
    return saved;
  }
  async function update(known: CompanyRule) {
    const { values, reply } = await changeRecord({
      shown: toStored(known),
      changes,
      read: readAs('news/detail', { news_id: known.id }, toStored),
      write: async rule => postRequest('news/update-news', await toForm(rule, files, known)),
    });
    const saved = reply ? reply.data : values.rule;
    if (!saved) throw new NotSent(formatMessage(Common.something_wrong));
    return saved;
  }
  const save = () =>
    submit(() => behindSpinner(data ? update(data) : create()), {
      onSent(saved) {
        (data ? tellStored : tellCreated)('rule', saved);
        showBriefMessage(formatMessage(data ? Common.Edit_success : Common.Add_success));
        back(componentId);
      },
      isRepeatable: Boolean(data),
    });
  const button = { label: formatMessage(Common.send), disabled: busy, onPress: () => check() && save() };
  return (
    <FormPage componentId={componentId} title={formatMessage(Messages.rules)} buttons={[button]}>
      <FormInput
        label={formatMessage(Common.title)}
        placeholder={formatMessage(Messages.type_title)}
        autoCorrect={false}
        value={draft.title}
        error={errors.title}
        onChangeText={title => change({ title })}
      />
      <CoverField
        cover={cover}
        onPick={photo => change({ photo })}
        onRemove={() => change({ photo: undefined, storedCover: undefined })}
      />
      <FormTextArea
        label={formatMessage(Messages.summary)}
        placeholder={formatMessage(Messages.summary)}
        autoCorrect={false}
        value={draft.summary}
        onChangeText={summary => change({ summary })}
      />
      <DocumentPicker label={formatMessage(Common.attachments)} files={files} />
      <FormRichText
        label={formatMessage(Common.content)}
        placeholder={formatMessage(Common.type_content)}
        initialContentHTML={content}
        onDoneEditing={html => html && html !== content && change({ description: html })}
      />
      <SwitchRow
        label={formatMessage(Messages.show_hide)}
        isOn={draft.isShown}
        onToggle={isShown => change({ isShown })}
      />
    </FormPage>
  );
}
