import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/support';
import { useSubmit } from '@/records/useSubmit';
import { back } from '@/services/navigation';
import { behindSpinner, showSystemConfirm } from '@/services/notices/overlays';
import { selectors } from '@/state';
import { useFiles } from '@/ui/files/useFiles';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { type Problem, problems } from './problems';
import { sendTicket } from './ticket';

/** A problem or an issue, as a row to choose. */
interface Choice {
  readonly id: string;
  readonly name: string;
}

/** What has been filled in for a support ticket. */
export function useTicket(componentId: string) {
  const { formatMessage } = useIntl();
  const user = useSelector(selectors.getUser);
  const files = useFiles();
  const [problem, setProblem] = useState<Problem>();
  const [issue, setIssue] = useState<Problem['issues'][number]>();
  const [message, onChangeMessage] = useState('');
  const { busy, submit } = useSubmit();
  const { errors, check } = useChecks({
    problem: !problem && formatMessage(Messages.pls_select_the_primary_support_issue),
    issue:
      !!problem?.issues.length && !issue && formatMessage(Messages.pls_select_the_specific_support_issue),
  });

  const toChoice = ({ label }: { readonly label: Problem['label'] }): Choice => ({
    id: label.id,
    name: formatMessage(label),
  });

  function onSent() {
    const close = () => back(componentId);
    showSystemConfirm({
      title: formatMessage(Messages.submitted_successfully),
      content: formatMessage(Messages.submitted_successfully_description),
      modalType: 'success',
      leftButtonText: formatMessage(Common.close),
      onPressLeftButton: close,
      onGoBack: close,
    });
  }

  async function send() {
    if (!check() || !problem) return;
    const ready = async () =>
      sendTicket({ problem, issue, message: message.trim(), files: await files.ready() }, user);
    await submit(() => behindSpinner(ready()), { onSent });
  }

  return {
    files,
    message,
    onChangeMessage,
    errors,
    busy,
    send,
    guides: issue?.guides ?? [],
    problem: {
      rows: problems.map(toChoice),
      chosen: problem && toChoice(problem),
      choose({ id }: Choice) {
        setProblem(problems.find(({ label }) => label.id === id));
        setIssue(undefined);
      },
    },
    issue: {
      rows: problem?.issues.map(toChoice) ?? [],
      chosen: issue && toChoice(issue),
      choose: ({ id }: Choice) => setIssue(problem?.issues.find(({ label }) => label.id === id)),
    },
  };
}
