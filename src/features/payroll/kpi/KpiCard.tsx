import { Messages } from '@/messages/payroll';
import { number_format } from '@/services/words/numbers';
import { Card, CardLine } from '@/ui/cards/Card';
import { Fact } from '@/ui/cards/Fact';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { type Kpi, type KpiEntry, type KpiTemplate, type Value, withWeight } from './records';

interface Props {
  readonly kpi: Kpi;
  readonly entry?: KpiEntry;
  readonly accessors: NonNullable<KpiTemplate['accessors']>;
}

const write = (value?: Value) => (value === undefined || value === '' ? undefined : number_format(value));

export function KpiCard({ kpi, entry = {}, accessors }: Props) {
  const { formatMessage } = useIntl();
  return (
    <Card>
      <Text role="heading" bold color="secondary">
        {withWeight(kpi)}
      </Text>
      <CardLine />
      <Fact label={formatMessage(Messages.target)} value={write(entry.target)} />
      {accessors.map(accessor => (
        <Fact
          key={accessor.id}
          label={`${accessor.name} (${accessor.proportion ?? 0}%)`}
          value={write(entry.sum_accessor_values?.[accessor.id]?.value)}
        />
      ))}
      <Fact bold label={formatMessage(Messages.kpi_match)} value={write(entry.single_kpi_match)} />
    </Card>
  );
}
