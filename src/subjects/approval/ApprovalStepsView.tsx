import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconApprovalInfo } from '@/icons/approval';
import { Messages } from '@/messages/common';
import type { ApprovalProcess } from '@/state';
import { theme } from '@/theme';
import { tones } from '@/theme/tones';
import { Card, CardLine } from '@/ui/cards/Card';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { ApproverRow } from './ApproverRow';
import { isApproved, isDenied } from './approval';

const looks = {
  done: { color: tones.good.text, backgroundColor: tones.good.ground },
  current: { color: theme.white, backgroundColor: theme.colorPrimary },
  later: { color: tones.quiet.text, backgroundColor: tones.quiet.ground },
} as const;

function StepNumber({ step, look }: { readonly step: number; readonly look: keyof typeof looks }) {
  const { color, backgroundColor } = looks[look];
  return (
    <View style={[styles.number, { backgroundColor }]}>
      <Text look="note" bold style={{ color }}>
        {step + 1}
      </Text>
    </View>
  );
}

interface Props {
  readonly request: ApprovalProcess;
}

/** Who approves a request, step by step. Nothing for one that needs nobody. */
export function ApprovalStepsView({ request }: Props) {
  const { formatMessage } = useIntl();
  const steps = request.approval_process?.process ?? [];
  if (steps.length === 0) return null;
  const { current_step = 0, confirm_info_by_steps } = request.approval_process_history ?? {};

  const isDone = (step: number) => !isDenied(request) && (step < current_step || isApproved(request));
  const lookOf = (step: number) => {
    if (isDone(step)) return 'done';
    return step === current_step && !isDenied(request) ? 'current' : 'later';
  };

  return (
    <View style={styles.all}>
      <View style={styles.title}>
        <IconApprovalInfo color={theme.colorPrimary} />
        <Text role="heading" look="section">
          {formatMessage(Messages.approval_info)}
        </Text>
      </View>
      <Card>
        {steps.map(({ approvers }, step) => (
          <Fragment key={step}>
            {step > 0 && <CardLine />}
            <View style={styles.step}>
              <StepNumber step={step} look={lookOf(step)} />
              <View style={styles.approvers}>
                {approvers?.map(approver => {
                  const record = confirm_info_by_steps?.[step]?.[approver.id];
                  return (
                    <ApproverRow
                      key={approver.id}
                      approver={approver}
                      decision={record && (isApproved(record) || isDenied(record)) ? record : undefined}
                      isCurrent={lookOf(step) === 'current'}
                    />
                  );
                })}
              </View>
            </View>
          </Fragment>
        ))}
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  all: { gap: theme.space.card },
  title: { flexDirection: 'row', alignItems: 'center', gap: theme.space.label },
  step: { flexDirection: 'row', gap: theme.space.card },
  number: {
    width: 28,
    height: 28,
    marginTop: theme.space.label,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radiusSmall,
  },
  approvers: { flex: 1 },
});
