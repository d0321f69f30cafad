import { Messages as Common } from '@/messages/common';
import { useRecord } from '@/records/useRecord';
import { openScreen } from '@/services/navigation';
import { screensOf } from '@/services/navigation/requestScreens';
import { readPage } from '@/services/rest/restClient';
import type { RequestType } from '@/subjects/endpoints';
import { useIntl } from '@/ui/intl';
import { chooseRow } from '@/ui/lists/chooseRow';
import { TypeRow } from './TypeRow';

interface Choice {
  /** Tells the rows apart: shortcuts have the type of their parent. */
  readonly id: string;
  readonly type: string;
  readonly type_obj: Pick<RequestType, 'label'>;
}

const path = 'request/list-request-types';
const query = { is_add_request: 1 };

/** Some kinds of leave can be chosen right below leave itself. */
function toChoices(data: unknown): readonly Choice[] {
  const { items: types } = readPage(data as readonly RequestType[] | undefined);
  const shortcutsOf = ({ value, sub_types = [] }: RequestType) =>
    value === 'onleave'
      ? sub_types.filter(({ setting }) => setting?.is_shortcut && setting.onleave_types?.length)
      : [];
  return types
    .flatMap(type => [type, ...shortcutsOf(type)].map(type_obj => ({ type: type.value, type_obj })))
    .map((choice, at) => ({ id: String(at), ...choice }));
}

/** Asks for the type of a new request, and opens its form. */
export function useNewRequest() {
  const { formatMessage } = useIntl();
  const { data } = useRecord(path, query);

  return async function create() {
    const chosen = await chooseRow<Choice>({
      title: formatMessage(Common.request),
      // What isn't there yet, the list loads itself.
      ...(data ? { data: toChoices(data) } : { api: path, params: query, customData: toChoices }),
      renderItem: row => {
        const { type, type_obj } = row as Choice;
        return <TypeRow label={type_obj.label} type={type} />;
      },
    });
    if (!chosen) return;
    const props: object = { type_obj: chosen.type_obj };
    openScreen(screensOf(chosen.type).form, props);
  };
}
