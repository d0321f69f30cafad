import type { MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import type { Id } from '@/state';
import { FormChoice } from '@/ui/form/FormChoice';
import { useIntl } from '@/ui/intl';

export interface Allowance {
  readonly id: Id;
  readonly title?: string;
  readonly allowance_name?: string;
}

interface Props {
  /** The allowance to whose kinds the choice belongs. */
  readonly parent: string;
  readonly is_all?: 1;
  readonly label: MessageEntry;
  readonly selected?: Allowance;
  readonly error?: string;
  readonly onSelect: (kind: Allowance) => void;
}

export function AllowanceChoice({ parent, is_all, label, ...row }: Props) {
  const { formatMessage } = useIntl();
  return (
    <FormChoice<Allowance>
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
