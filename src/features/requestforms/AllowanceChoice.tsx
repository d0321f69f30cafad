/*
 * Lets the user pick one of the kinds below a parent allowance, which the service lists by the
 * parent's alias, and hands the whole kind to the caller.
 */
import type { MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { FormChoice } from '@/ui/form/FormChoice';
import { useIntl } from '@/ui/intl';
import type { AllowanceKind } from './endpoints';

interface Props {
  /** The allowance to whose kinds the choice belongs. */
  readonly parent: string;
  /**
   * Goes into the query as it is, and is undefined when the caller leaves it out, as Allowance
   * does.
   */
  readonly is_all?: 1;
  readonly label: MessageEntry;
  readonly selected?: AllowanceKind;
  readonly error?: string;
  readonly onSelect: (kind: AllowanceKind) => void;
}

/**
 * The rest holds the selection, the error and the callback, which pass straight through to
 * FormChoice.
 */
export function AllowanceChoice({ parent, is_all, label, ...row }: Props) {
  const { formatMessage } = useIntl();
  return (
    <FormChoice<AllowanceKind>
      required
      label={formatMessage(label)}
      placeholder={formatMessage(Messages.choose_type)}
      list={{
        api: 'allowance/list-child-allowances',
        params: { parent_alias: parent, is_all },
        optionIndexName: 'allowance_name',
      }}
      {...row}
    />
  );
}
