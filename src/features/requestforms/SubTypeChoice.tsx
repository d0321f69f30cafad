/*
 * Offers the sub-types that the service lists for one type of request, as a required choice. The
 * caller keeps the selection and the error, which pass through to the row untouched.
 */
import type { MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { FormChoice } from '@/ui/form/FormChoice';
import { useIntl } from '@/ui/intl';
import type { SubType } from './endpoints';

interface Props {
  /** The type of the request. */
  readonly parent: string;
  /**
   * A catalogue entry, not a finished text: it is formatted here in the user's language.
   */
  readonly label: MessageEntry;
  readonly selected?: SubType;
  readonly error?: string;
  readonly onSelect: (type: SubType) => void;
}

/** The kinds into which the company has divided a type of request. */
export function SubTypeChoice({ parent, label, ...row }: Props) {
  const { formatMessage } = useIntl();
  return (
    <FormChoice<SubType>
      required
      label={formatMessage(label)}
      placeholder={formatMessage(Messages.choose_type)}
      list={{
        api: 'setup/get-request-type-setting',
        params: { type: 'sub-request-type', parent_request_value: parent },
        optionIndexName: 'label',
      }}
      {...row}
    />
  );
}
