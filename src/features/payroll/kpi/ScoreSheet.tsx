import { Fragment } from 'react';
import { FormBody } from '@/ui/form/FormBody';
import { Text } from '@/ui/Text';
import { KpiField } from './KpiField';
import type { Criterion, ScoredEmployee } from './records';
import type { Scores } from './scores';

interface Props {
  readonly employee: ScoredEmployee;
  /** Reads them again. */
  readonly read: () => Promise<ScoredEmployee>;
  readonly criteria?: readonly Criterion[];
  readonly date?: string;
  readonly disabled: boolean;
  readonly scores: Scores;
}

export const ScoreSheet = ({ employee, read, criteria = [], ...field }: Props) => (
  <FormBody>
    {employee.imports &&
      criteria.map(({ code, name, kpis = [] }) => (
        <Fragment key={code}>
          <Text role="heading" look="section">
            {name}
          </Text>
          {kpis.map(kpi => (
            <KpiField
              key={kpi.code}
              {...field}
              kpi={kpi}
              held={employee.imports?.[`${code}_${kpi.code}`]}
              read={async () => (await read()).imports?.[`${code}_${kpi.code}`]}
              employee={employee.user_obj?.name ?? ''}
            />
          ))}
        </Fragment>
      ))}
  </FormBody>
);
