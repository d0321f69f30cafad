import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/payroll';
import { useRecord } from '@/records/useRecord';
import type { PropsOf } from '@/services/navigation';
import { number_format } from '@/services/words/numbers';
import { selectors } from '@/state';
import { Card } from '@/ui/cards/Card';
import { Fact } from '@/ui/cards/Fact';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { Loaded } from '@/ui/states/Loaded';
import { TabStrip } from '@/ui/tabs/TabStrip';
import { KpiCard } from './KpiCard';
import { type ByCode, type KpiEntry, type KpiGroup, withWeight } from './records';

const toTabs = (groups: readonly KpiGroup[]) =>
  groups.map((group, at) => ({ id: String(at), label: withWeight(group) }));

/** What the user has reached in one KPI result. */
export default function KpiOutcome({ componentId, data }: PropsOf<'KPI_DETAIL_RESULT'>) {
  const { formatMessage } = useIntl();
  const user_id = useSelector(selectors.getUserOrganization)?.user_id;
  const outcome = useRecord('kpi/detail-kpi-result', { id: data.id, user_id });
  const [criterionAt, setCriterion] = useState('0');
  const [groupAt, setGroup] = useState('0');
  return (
    <CardPage componentId={componentId} title={formatMessage(Messages.result)} load={outcome}>
      <Loaded load={outcome}>
        {({ kpi_template = {}, employees = [] }) => {
          const { criteria = [], accessors = [] } = kpi_template;
          const [employee = {}] = employees;
          const criterion = criteria[Number(criterionAt)];
          const group = criterion?.synKpis ? criterion.synKpis[Number(groupAt)] : criterion;
          const entries = employee.imports?.[criterion?.code ?? ''];
          const ofGroup = (criterion?.synKpis ? entries?.[group?.code ?? ''] : entries) as ByCode<KpiEntry>;
          return (
            <>
              <Card>
                <Fact label={formatMessage(Common.full_name)} value={employee.name} />
                {criteria.map(one => (
                  <Fact
                    key={one.code}
                    label={withWeight(one)}
                    value={number_format(employee.result?.[one.code]?.__final__ || 0)}
                  />
                ))}
                <Fact
                  bold
                  label={formatMessage(Messages.kpi_match)}
                  value={employee.final_kpi_match && number_format(employee.final_kpi_match)}
                />
              </Card>
              {criteria.length > 0 && (
                <TabStrip tabs={toTabs(criteria)} current={criterionAt} onChoose={setCriterion} />
              )}
              {criterion?.synKpis && (
                <TabStrip tabs={toTabs(criterion.synKpis)} current={groupAt} onChoose={setGroup} />
              )}
              {group?.kpis?.map(kpi => (
                <KpiCard key={kpi.code} kpi={kpi} entry={ofGroup?.[kpi.code]} accessors={accessors} />
              ))}
            </>
          );
        }}
      </Loaded>
    </CardPage>
  );
}
