import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/news';
import { asFlag, asName, asText, changeRecord, type Fields } from '@/records/changeRecord';
import { createOnce } from '@/records/createOnce';
import { isSame } from '@/records/isSame';
import { readFrom } from '@/records/readFrom';
import { tellCreated, tellStored } from '@/records/stored';
import { useRecord } from '@/records/useRecord';
import { useSubmit } from '@/records/useSubmit';
import { back, type PropsOf } from '@/services/navigation';
import { behindSpinner } from '@/services/notices/overlays';
import { postRequest } from '@/services/rest/restClient';
import { isDemoAccount, showDemoAccountAlert } from '@/services/session/roles';
import { selectors, type Unit } from '@/state';
import { isSet } from '@/state/rows';
import { CheckBox } from '@/ui/fields/CheckBox';
import { FormChoice } from '@/ui/form/FormChoice';
import { FormTextArea } from '@/ui/form/FormTextArea';
import { useEdits } from '@/ui/form/useEdits';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import type { AnnouncementRoom, Information } from '../props';
import { categoryOf } from './categoryOf';
import { readMessage } from './readMessage';

const CATEGORIES = 'message/category-list';

interface Values {
  readonly category?: Unit;
  /** As people read it. */
  readonly message: string;
  readonly isPinned: boolean;
}

const fields: Fields<Values> = {
  category: [Common.type, asName],
  message: [Common.content, asText],
  isPinned: [Messages.pin, asFlag],
};

const toValues = (post?: Information): Values => ({
  category: post && categoryOf(post),
  message: post ? readMessage(post) : '',
  isPinned: isSet(post?.is_pin),
});

/** A text that nobody has touched goes back as it is stored. */
const toBody = ({ category, message, isPinned }: Values, room: AnnouncementRoom, post?: Information) => ({
  cat_id: category?.id,
  message: post && message === readMessage(post) ? (post.message ?? '') : message,
  is_pin: isPinned ? 1 : 0,
  room_id: room.rid,
  room_name: room.name,
});

/** Shows an announcement, or changes it. */
export default function AnnouncementForm({ componentId, ...opened }: PropsOf<'ANNOUNCEMENT_FORM'>) {
  const { announcement, viewOnly = false, room } = opened;
  const { formatMessage } = useIntl();
  const isDemo = isDemoAccount(useSelector(selectors.getUserOrganization));
  const categories = useRecord(CATEGORIES);
  const { values, change, asksToClose, edits } = useEdits(toValues(announcement));
  const category = values.category ?? categories.data?.[0];
  const { busy, submit } = useSubmit();

  function save() {
    if (isDemo) return showDemoAccountAlert();
    const create = async () => {
      const { data } = await createOnce('message/message-add', toBody({ ...values, category }, room), {
        path: 'message/message-list',
        isSent: post => isSame(toValues(post), { ...values, category }),
        nameOf: readMessage,
      });
      return data;
    };
    const update = async ({ id }: Information) => {
      const { kept } = await changeRecord({
        ...edits,
        fields,
        read: readFrom('message/detail', { id }),
        toValues,
        write: async (changed, post) =>
          (await postRequest('message/message-update', { id, ...toBody(changed, room, post) })).data,
      });
      return kept;
    };
    return submit(() => behindSpinner(announcement ? update(announcement) : create()), {
      onSent(post) {
        (announcement ? tellStored : tellCreated)('post', post);
        back(componentId);
      },
    });
  }
  const button = { label: formatMessage(Common.create), disabled: busy, onPress: save };
  return (
    <FormPage
      componentId={componentId}
      title={formatMessage(Messages.announcement)}
      asksToClose={asksToClose}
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
        value={values.message}
        onChangeText={message => change({ message })}
      />
      {!viewOnly && (
        <CheckBox
          label={formatMessage(Messages.pin)}
          checked={values.isPinned}
          onToggle={isPinned => change({ isPinned })}
        />
      )}
    </FormPage>
  );
}
