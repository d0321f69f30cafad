import { Messages } from '@/messages/common';
import { showBriefMessage } from '@/services/notices';
import { hideSpinner, showSpinner, showSystemAlert, showSystemConfirm } from '@/services/notices/overlays';
import { AppButton } from '@/ui/buttons/Button';
import AlertModal from '@/ui/dialogs/AlertModal';
import CodePushProgress from '@/ui/dialogs/CodePushProgress';
import ConfirmUpdateModal from '@/ui/dialogs/ConfirmUpdateModal';
import CustomAlertModal from '@/ui/dialogs/CustomAlertModal';
import CustomConfirmModal from '@/ui/dialogs/CustomConfirmModal';
import NetworkDisconnectedAlert from '@/ui/dialogs/NetworkDisconnectedAlert';
import Spinner from '@/ui/dialogs/Spinner';
import WrongVerificationCodeModal from '@/ui/dialogs/WrongVerificationCodeModal';
import { useIntl } from '@/ui/intl';
import { showActionSheet } from '@/ui/showActionSheet';
import { Section } from './Section';
import { Stage } from './Stage';

const spin = (msg?: string) => {
  showSpinner(msg);
  setTimeout(hideSpinner, 4000);
};

export function Dialogs() {
  const { formatMessage } = useIntl();
  const title = formatMessage(Messages.announcement);
  const content = formatMessage(Messages.no_network_description);
  const note = formatMessage(Messages.something_wrong);
  const ok = formatMessage(Messages.agree);
  const cancel = formatMessage(Messages.cancel);
  const question = { title, content, leftButtonText: ok, rightButtonText: cancel };
  const shown = [
    <CustomAlertModal title={title} content={content} note={note} okButtonText={ok} />,
    <AlertModal message={content} />,
    <CustomConfirmModal {...question} modalType="success" note={note} />,
    <CustomConfirmModal {...question} modalType="error" bordered />,
    <CustomConfirmModal {...question} modalType="warning" danger />,
    <CustomConfirmModal
      {...question}
      modalType="warning"
      leftButtonText={formatMessage(Messages.no_network_title)}
    />,
    <CustomConfirmModal title={title} rightButtonText={cancel} />,
    <NetworkDisconnectedAlert componentId="" />,
    <WrongVerificationCodeModal componentId="" />,
    <ConfirmUpdateModal />,
    <CodePushProgress />,
    <Spinner />,
    <Spinner msg={content} />,
    <Spinner onLeave={() => {}} />,
  ];
  return (
    <>
      <Section title="Live">
        <AppButton
          label="showSystemAlert"
          bordered
          onPress={() => showSystemAlert({ title, content, okButtonText: ok })}
        />
        <AppButton
          label="showSystemConfirm"
          bordered
          onPress={() => showSystemConfirm({ ...question, modalType: 'warning' })}
        />
        <AppButton label="showSpinner" bordered onPress={() => spin()} />
        <AppButton label="showSpinner with a message" bordered onPress={() => spin(note)} />
        <AppButton
          label="showActionSheet"
          bordered
          onPress={() =>
            showActionSheet({ title, options: [ok, note, cancel], destructiveIndex: 2 }).then(index =>
              showBriefMessage(`${index}`),
            )
          }
        />
        <AppButton label="showBriefMessage" bordered onPress={() => showBriefMessage(note)} />
        <AppButton label="showBriefMessage, long" bordered onPress={() => showBriefMessage(content, true)} />
      </Section>
      <Section title="Dialogs">
        <Stage dialogs={shown} height={360} />
      </Section>
    </>
  );
}
