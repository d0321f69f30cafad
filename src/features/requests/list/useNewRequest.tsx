import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/requestList';
import { isRegistered } from '@/platform/navigation';
import { openScreen } from '@/services/navigation';
import { screensOf } from '@/services/navigation/requestScreens';
import { showBriefMessage } from '@/services/notices';
import { useIntl } from '@/ui/intl';
import { chooseRow } from '@/ui/questions';
import { useRecord } from '@/ui/useRecord';
import { TypeRow } from './TypeRow';

interface SubType {
  readonly label: string;
  readonly setting?: { readonly is_shortcut?: number; readonly onleave_types?: readonly unknown[] };
}

interface RequestType extends SubType {
  readonly value: string;
  readonly sub_types?: readonly SubType[];
}

interface Choice {
  /** Tells the rows apart: shortcuts have the type of their parent. */
  readonly id: string;
  readonly type: string;
  readonly type_obj: SubType;
}

/** Some kinds of leave can be chosen right below leave itself. */
function listChoices(types: readonly RequestType[]): readonly Choice[] {
  const shortcutsOf = ({ value, sub_types = [] }: RequestType) =>
    value === 'onleave'
      ? sub_types.filter(({ setting }) => setting?.is_shortcut && setting.onleave_types?.length)
      : [];
  return types
    .filter(({ value }) => isRegistered(screensOf(value).form))
    .flatMap(type => [type, ...shortcutsOf(type)].map(type_obj => ({ type: type.value, type_obj })))
    .map((choice, at) => ({ id: String(at), ...choice }));
}

/** Asks for the type of a new request, and opens its form. */
export function useNewRequest(onCreated: () => void) {
  const { formatMessage } = useIntl();
  const types = useRecord<{ readonly items?: readonly RequestType[] }>('request/list-request-types', {
    is_add_request: 1,
  });

  return async function create() {
    if (!types.data) {
      types.retry();
      return showBriefMessage(formatMessage(Messages.failed_to_load_request_type));
    }
    const chosen = await chooseRow<Choice>({
      title: formatMessage(Common.request),
      data: listChoices(types.data.items ?? []),
      renderItem: row => {
        const { type, type_obj } = row as Choice;
        return <TypeRow label={type_obj.label} type={type} />;
      },
    });
    if (!chosen) return;
    const props: object = { callbackAdd: () => onCreated(), type_obj: chosen.type_obj };
    openScreen(screensOf(chosen.type).form, props);
  };
}
