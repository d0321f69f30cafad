import { useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/news';
import { changeRecord } from '@/records/changeRecord';
import { createOnce } from '@/records/createOnce';
import { isSame } from '@/records/isSame';
import { readFrom } from '@/records/readFrom';
import { tellCreated, tellStored } from '@/records/stored';
import { useSubmit } from '@/records/useSubmit';
import { toAttachment } from '@/services/files/attachment';
import { hasChanged } from '@/services/files/fileStore';
import type { PickedPhoto } from '@/services/files/photos';
import { back, type PropsOf } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { NotSent } from '@/services/notices/failures';
import { behindSpinner } from '@/services/notices/overlays';
import { postRequest } from '@/services/rest/restClient';
import { SwitchRow } from '@/ui/fields/SwitchRow';
import { DocumentPicker } from '@/ui/files/DocumentPicker';
import { useFiles } from '@/ui/files/useFiles';
import { FormInput } from '@/ui/form/FormInput';
import { FormRichText } from '@/ui/form/FormRichText';
import { FormTextArea } from '@/ui/form/FormTextArea';
import { useEdits } from '@/ui/form/useEdits';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import type { CompanyRule } from '../props';
import { CoverField } from './CoverField';
import { keepsRemoved, ruleFields, toForm, toValues } from './ruleBody';

const toPicture = (url: string) => ({ path: url, url, mime: 'image/jpeg' });

/** Writes a rule, or changes one. */
export default function RuleForm({ componentId, data }: PropsOf<'ADD_RULE'>) {
  const { formatMessage } = useIntl();
  const [photo, setPhoto] = useState<PickedPhoto>();
  const files = useFiles(data?.files?.map(toAttachment));
  const { busy, submit } = useSubmit();
  const fileCount = files.useValue(now => now.files.length + now.waiting);
  const hasFiles = files.useValue(hasChanged);
  const { values, change, errors, check, asksToClose, edits } = useEdits(toValues(data), now => ({
    title: !`${now.title}${now.summary}`.trim() && !now.description && !now.cover && !fileCount,
  }));
  const { cover, description } = values;

  async function create() {
    const { data: saved } = await createOnce('news/add-news', await toForm({ values, photo, files }), {
      path: 'news/list-news',
      query: { type: 'rule' },
      isSent: ({ title, summary }) =>
        isSame({ title, summary }, { title: values.title, summary: values.summary }),
    });
    return { saved, notice: Common.Add_success };
  }
  async function update({ id }: CompanyRule) {
    const { values: sent, kept } = await changeRecord({
      ...edits,
      hasMore: hasFiles,
      fields: ruleFields,
      read: readFrom('news/detail', { news_id: id }),
      toValues,
      async write(changed, rule) {
        const isRepeated = Boolean(edits.sent?.length);
        const form = await toForm({ values: changed, photo, files, isRepeated }, rule);
        const { data: saved } = await postRequest('news/update-news', form);
        if (!saved) throw new NotSent(formatMessage(Common.something_wrong));
        return saved;
      },
    });
    const isLeft = kept && keepsRemoved(kept, sent, files);
    return { saved: kept, notice: isLeft ? Messages.rule_keeps_files : Common.Edit_success };
  }
  const save = () =>
    submit(() => behindSpinner(data ? update(data) : create()), {
      onSent({ saved, notice }) {
        (data ? tellStored : tellCreated)('rule', saved);
        showBriefMessage(formatMessage(notice), notice === Messages.rule_keeps_files);
        back(componentId);
      },
    });
  const button = { label: formatMessage(Common.send), disabled: busy, onPress: () => check() && save() };
  return (
    <FormPage
      componentId={componentId}
      title={formatMessage(Messages.rules)}
      asksToClose={hasFiles ? undefined : asksToClose}
      buttons={[button]}
    >
      <FormInput
        label={formatMessage(Common.title)}
        placeholder={formatMessage(Messages.type_title)}
        autoCorrect={false}
        value={values.title}
        error={errors.title}
        onChangeText={title => change({ title })}
      />
      <CoverField
        cover={cover === photo?.path ? photo : cover ? toPicture(cover) : undefined}
        onPick={picked => {
          setPhoto(picked);
          change({ cover: picked.path });
        }}
        onRemove={() => change({ cover: undefined })}
      />
      <FormTextArea
        label={formatMessage(Messages.summary)}
        placeholder={formatMessage(Messages.summary)}
        autoCorrect={false}
        value={values.summary}
        onChangeText={summary => change({ summary })}
      />
      <DocumentPicker label={formatMessage(Common.attachments)} files={files} />
      <FormRichText
        label={formatMessage(Common.content)}
        placeholder={formatMessage(Common.type_content)}
        initialContentHTML={description}
        onDoneEditing={html => html !== description && change({ description: html })}
      />
      <SwitchRow
        label={formatMessage(Messages.show_hide)}
        isOn={values.isShown}
        onToggle={isShown => change({ isShown })}
      />
    </FormPage>
  );
}
