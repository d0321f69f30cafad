import type { MessageEntry } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/profile';
import { writeDate } from '@/services/dates';
import { number_format } from '@/services/words/numbers';
import type { EmployeeDetail } from '@/state';
import { Fact } from '@/ui/cards/Fact';
import { readDateTime } from '@/ui/form/dateTexts';
import { useIntl } from '@/ui/intl';
import { sexOf } from './sexOf';

type Rows = readonly (readonly [label: MessageEntry, value?: string])[];

const Facts = ({ rows }: { readonly rows: Rows }) => {
  const { formatMessage } = useIntl();
  return rows.map(([label, value]) => <Fact key={label.id} label={formatMessage(label)} value={value} />);
};

interface Props {
  readonly record: EmployeeDetail;
}

/** What others may only read, because managers change it. */
export function PersonalFacts({ record }: Props) {
  const { formatMessage } = useIntl();
  const { name, birthday, identification, address, phone } = record;
  return (
    <Facts
      rows={[
        [Common.full_name, name],
        [Common.birthday, writeDate(readDateTime(birthday))],
        [Messages.identification, identification],
        [Common.sex, formatMessage(sexOf(record))],
        [Common.address, address],
        [Messages.account_account_tel, phone],
      ]}
    />
  );
}

export const CompanyFacts = ({ record }: Props) => (
  <Facts
    rows={[
      [Lists.department, record.department],
      [Lists.position, record.position],
      [Lists.region, record.region],
      [Messages.salary, number_format(Math.trunc(Number(record.salary) || 0))],
    ]}
  />
);
