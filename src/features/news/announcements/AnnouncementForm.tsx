import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/news';
import { back, type PropsOf } from '@/services/navigation';
import { behindSpinner } from '@/services/notices/overlays';
import { changeRecord, readAs } from '@/services/rest/changeRecord';
import { createOnce } from '@/services/rest/createOnce';
import { postRequest } from '@/services/rest/restClient';
import { isDemoAccount, showDemoAccountAlert } from '@/services/session/roles';
import { isSameText } from '@/services/words/text';
import { selectors, type Unit } from '@/state';
import { isSet } from '@/state/rows';
import { CheckBox } from '@/ui/fields/CheckBox';
import { FormChoice } from '@/ui/form/FormChoice';
import { FormTextArea } from '@/ui/form/FormTextArea';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import { tellCreated, tellStored } from '@/ui/stored';
import { useRecord } from '@/ui/useRecord';
import { useSubmit } from '@/ui/useSubmit';
import type { Information } from '../props';
import { readMessage } from './readMessage';

const CATEGORIES = 'message/category-list';

interface Draft {
  readonly category?: Unit;
  /** As it is stored, until somebody changes it. */
  readonly message: string;
  readonly isPinned: boolean;
}

const toDraft = (post?: Information): Draft => ({
  category: post && { id: post.cat_id ?? '', name: post.cat_name },
  message: post?.message ?? '',
  isPinned: isSet(post?.is_pin),
});

/** Shows an announcement, or changes it. */
export default function AnnouncementForm({ componentId, ...opened }: PropsOf<'ANNOUNCEMENT_FORM'>) {
  const { announcement, viewOnly = false, room } = opened;
  const { formatMessage } = useIntl();
  const isDemo = isDemoAccount(useSelector(selectors.getUserOrganization));
  const [changes, setChanges] = useState<Partial<Draft>>({});
  const change = (part: Partial<Draft>) => setChanges(held => ({ ...held, ...part }));
  const categories = useRecord(CATEGORIES);
  const draft = { ...toDraft(announcement), ...changes };
  const category = draft.category ?? categories.data?.[0];
  const { busy, submit } = useSubmit();

  function save() {
    if (isDemo) return showDemoAccountAlert();
    const toBody = ({ category: chosen, message, isPinned }: Draft) => ({
      cat_id: chosen?.id,
      message,
      is_pin: isPinned ? 1 : 0,
      room_id: room.rid,
      room_name: room.name,
    });
    const create = () =>
      createOnce('message/message-add', toBody({ ...draft, category }), {
        path: 'message/message-list',
        isOwn: ({ message }) => isSameText(message, draft.message),
      });
    const update = async (known: Information) => {
      const { id } = known;
      const { reply } = await changeRecord({
        shown: toDraft(known),
        changes,
        read: readAs('message/detail', { id }, toDraft),
        write: changed => postRequest('message/message-update', { id, ...toBody(changed) }),
      });
      return reply;
    };
    return submit(() => behindSpinner(announcement ? update(announcement) : create()), {
      onSent(reply) {
        (announcement ? tellStored : tellCreated)('post', reply?.data);
        back(componentId);
      },
      isRepeatable: Boolean(announcement),
    });
  }
  const button = { label: formatMessage(Common.create), disabled: busy, onPress: save };
  return (
    <FormPage
      componentId={componentId}
      title={formatMessage(Messages.announcement)}
      buttons={viewOnly ? [] : [button]}
    >
      <FormChoice<Unit>
        label={formatMessage(Common.type)}
        disabled={viewOnly}
        list={{ api: CATEGORIES }}
        selected={category}
        onSelect={chosen => change({ category: chosen })}
      />
      <FormTextArea
        label={formatMessage(Common.content)}
        disabled={viewOnly}
        value={changes.message ?? readMessage(draft)}
        onChangeText={message => change({ message })}
      />
      {!viewOnly && (
        <CheckBox
          label={formatMessage(Messages.pin)}
          checked={draft.isPinned}
          onToggle={isPinned => change({ isPinned })}
        />
      )}
    </FormPage>
  );
}
