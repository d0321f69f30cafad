import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages as Home } from '@/messages/homeWidgets';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/salaryAdvance';
import { useRecord } from '@/records/useRecord';
import type { PropsOf } from '@/services/navigation';
import { writeMoney } from '@/services/words/numbers';
import { selectors } from '@/state';
import { ApprovalStepsView } from '@/subjects/approval/ApprovalStepsView';
import { Byline } from '@/ui/cards/Byline';
import { Card, CardLine } from '@/ui/cards/Card';
import { Fact } from '@/ui/cards/Fact';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { SectionTitle } from '@/ui/SectionTitle';
import { Loaded } from '@/ui/states/Loaded';
import { Text } from '@/ui/Text';
import { InfoLine } from './InfoLine';
import { LoanStatus } from './loans';

/** One loan, with what its supplier tells about it. */
export default function Loan({ componentId, data }: PropsOf<'SALARY_ADVANCE_HISTORY_DETAIL'>) {
  const { formatMessage } = useIntl();
  const member = useSelector(selectors.getUserOrganization);
  const load = useRecord('salary-loan/loan-list', { id: data.id });
  return (
    <CardPage componentId={componentId} title={formatMessage(Common.detail)} load={load}>
      <Loaded load={load}>
        {loan => {
          const { user = {}, currency_unit = '' } = loan;
          const toMoney = (amount = 0) => writeMoney(amount, currency_unit);
          return (
            <>
              <Card>
                <SectionTitle
                  title={formatMessage(Home.salary_advance)}
                  right={<LoanStatus status={loan.status} />}
                />
                <Byline author={member && { ...member, id: member.user_id }} />
                <Fact label={formatMessage(Lists.branch)} value={user.branch} />
                <Fact label={formatMessage(Lists.department)} value={user.department} />
                <Fact label={formatMessage(Lists.position)} value={user.position} />
                <Fact label={formatMessage(Common.creator)} value={loan.created_user_obj?.name} />
                {loan.error_message ? <Text color="error">{loan.error_message}</Text> : null}
                {loan.message ? <Text color="active">{loan.message}</Text> : null}
                <CardLine />
                <Fact bold label={formatMessage(Messages.advance_amount)} value={toMoney(loan.amount)} />
                <Fact label={formatMessage(Messages.fee)} value={loan.fee ? toMoney(loan.fee) : null} />
                <Fact
                  label={formatMessage(Messages.actually_received)}
                  value={loan.actually_received_amount ? toMoney(loan.actually_received_amount) : null}
                />
                <Fact label={formatMessage(Messages.advance_supplier)} value={loan.supplier_name} />
              </Card>
              {loan.other_info?.map(({ title, info = [] }, at) =>
                info.length ? (
                  <Card key={at}>
                    <SectionTitle title={title || formatMessage(Messages.other_info)} />
                    {info.map((line, index) => (
                      <InfoLine key={index} {...line} />
                    ))}
                  </Card>
                ) : null,
              )}
              <ApprovalStepsView request={{ ...loan, approval_process: loan.request?.approval_process }} />
            </>
          );
        }}
      </Loaded>
    </CardPage>
  );
}
