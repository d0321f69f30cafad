import { Messages } from '@/messages/payroll';
import { number_format } from '@/services/words/numbers';
import { Card, CardLine } from '@/ui/cards/Card';
import { Fact } from '@/ui/cards/Fact';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { type Kpi, type KpiEntry, type KpiTemplate, withWeight, writeValue } from './records';

interface Props {
  readonly kpi: Kpi;
  readonly entry?: KpiEntry;
  readonly accessors: NonNullable<KpiTemplate['accessors']>;
}

export function KpiCard({ kpi, entry = {}, accessors }: Props) {
  const { formatMessage } = useIntl();
  return (
    <Card>
      <Text role="heading" bold color="secondary">
        {withWeight(kpi)}
      </Text>
      <CardLine />
      <Fact label={formatMessage(Messages.target)} value={writeValue(entry.target)} />
      {accessors.map(accessor => (
        <Fact
          key={accessor.id}
          label={`${accessor.name} (${accessor.proportion ?? 0}%)`}
          value={writeValue(entry.sum_accessor_values?.[accessor.id]?.value)}
        />
      ))}
      <Fact
        bold
        label={formatMessage(Messages.kpi_match)}
        value={entry.single_kpi_match && number_format(entry.single_kpi_match)}
      />
    </Card>
  );
}
