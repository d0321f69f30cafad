import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Messages as About } from '@/messages/aboutApp';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/support';
import { useSubmit } from '@/records/useSubmit';
import { back, type PropsOf } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { behindSpinner } from '@/services/notices/overlays';
import { selectors } from '@/state';
import { DocumentPicker } from '@/ui/files/DocumentPicker';
import { useFiles } from '@/ui/files/useFiles';
import { FormTextArea } from '@/ui/form/FormTextArea';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import { sendReport } from './ticket';

/** Tells the support team about a problem that a notification has asked about. */
export default function ProblemReport({ componentId, reportType }: PropsOf<'REPORT_PROBLEMS'>) {
  const { formatMessage } = useIntl();
  const user = useSelector(selectors.getUser);
  const [message, setMessage] = useState('');
  const files = useFiles();
  const { busy, submit } = useSubmit();
  const { errors, check } = useChecks({
    message: !message.trim() && formatMessage(Messages.pls_enter_problem_description),
  });

  async function send() {
    if (!check()) return;
    const ready = async () => sendReport({ message, files: await files.ready(), reportType }, user);
    await submit(() => behindSpinner(ready()), {
      onSent() {
        back(componentId);
        showBriefMessage(formatMessage(Messages.report_problem_success));
      },
    });
  }

  return (
    <FormPage
      componentId={componentId}
      title={formatMessage(About.report_bug)}
      buttons={[{ label: formatMessage(Common.send), disabled: busy, onPress: send }]}
    >
      <FormTextArea
        required
        label={formatMessage(Messages.report_problem_message)}
        value={message}
        error={errors.message}
        onChangeText={setMessage}
      />
      <DocumentPicker
        label={formatMessage(Messages.report_problem_add_image)}
        files={files}
        fileType="media"
        most={4}
      />
    </FormPage>
  );
}
