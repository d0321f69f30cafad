import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/news';
import { back, type PropsOf } from '@/services/navigation';
import { behindSpinner } from '@/services/notices/overlays';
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
import { readMessage } from './readMessage';

const CATEGORIES = 'message/category-list';

/** Shows an announcement, or changes it. */
export default function AnnouncementForm({ componentId, ...opened }: PropsOf<'ANNOUNCEMENT_FORM'>) {
  const { announcement, viewOnly = false, room } = opened;
  const { formatMessage } = useIntl();
  const isDemo = isDemoAccount(useSelector(selectors.getUserOrganization));
  const [typed, setMessage] = useState<string>();
  const [isPinned, setPinned] = useState(isSet(announcement?.is_pin));
  const [chosen, setChosen] = useState<Unit | undefined>(
    announcement && { id: announcement.cat_id ?? '', name: announcement.cat_name },
  );
  const categories = useRecord(CATEGORIES);
  const category = chosen ?? categories.data?.[0];
  const { busy, submit } = useSubmit();

  function save() {
    if (isDemo) return showDemoAccountAlert();
    const body = {
      cat_id: category?.id,
      // A text that nobody has changed goes out as it is stored.
      message: typed ?? announcement?.message ?? '',
      is_pin: isPinned ? 1 : 0,
      room_id: room.rid,
      room_name: room.name,
    };
    const send = () =>
      announcement
        ? postRequest('message/message-update', { id: announcement.id, ...body })
        : createOnce('message/message-add', body, {
            path: 'message/message-list',
            isOwn: ({ message }) => isSameText(message, body.message),
          });
    return submit(() => behindSpinner(send()), {
      onSent({ data }) {
        (announcement ? tellStored : tellCreated)('post', data);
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
        onSelect={setChosen}
      />
      <FormTextArea
        label={formatMessage(Common.content)}
        disabled={viewOnly}
        value={typed ?? (announcement ? readMessage(announcement) : '')}
        onChangeText={setMessage}
      />
      {!viewOnly && <CheckBox label={formatMessage(Messages.pin)} checked={isPinned} onToggle={setPinned} />}
    </FormPage>
  );
}
