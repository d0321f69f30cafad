import InputInfoModal from '@/features/auth/screens/InputInfoModal';
import InputPasswordModal from '@/features/auth/security/InputPasswordModal';
import SelectContactModal from '@/features/onboarding/people/SelectContactModal';
import { IconTabCalendar, IconTabEmployees, IconTabTasks } from '@/icons/controls';
import { Messages } from '@/messages/account';
import { Messages as Common } from '@/messages/common';
import { gotoRoute } from '@/services/navigation';
import { AppButton } from '@/ui/buttons/Button';
import MenuModal from '@/ui/dialogs/MenuModal';
import ModalAnimatedList from '@/ui/dialogs/ModalAnimatedList';
import PromptModal from '@/ui/dialogs/PromptModal';
import { PasswordInput } from '@/ui/fields/PasswordInput';
import { PhoneNumberInput } from '@/ui/fields/PhoneNumberInput';
import { useIntl } from '@/ui/intl';
import { showAnswer } from './handlers';
import { people } from './people';
import { Section } from './Section';
import { Stage } from './Stage';

const contact = {
  id: '1',
  name: 'Trần Thị Bích Ngọc',
  need_select: true,
  infos: [
    { key: 'phone', value: '0901 234 567' },
    { key: 'email', value: 'ngoc@example.com' },
    { key: 'email', value: 'tran.thi.bich.ngoc.phong.nhan.su@example.com' },
  ],
} as const;

function useSamples() {
  const { formatMessage, locale } = useIntl();
  const [approve, question, note] =
    locale === 'vi'
      ? [
          'Chấp thuận',
          'Bạn có chắc muốn chấp thuận yêu cầu này?',
          'Nhân viên sẽ nhận được thông báo cùng với lý do của bạn.',
        ]
      : [
          'Approve',
          'Do you want to approve this request?',
          'The employee is notified and can read your reason.',
        ];
  const email = {
    key: 'email',
    label: formatMessage(Common.email),
    keyboardType: 'email-address',
    required: true,
    defaultValue: 'ngoc@example.com',
  } as const;
  const phone = {
    key: 'phone',
    label: formatMessage(Common.phone_number),
    placeholder: formatMessage(Messages.enter_your_phone_number),
    type: 'phone-pad',
  } as const;
  const items = [
    { label: approve, icon: <IconTabTasks />, callback: () => showAnswer(approve) },
    { label: question, icon: <IconTabEmployees />, callback: () => showAnswer(question) },
    { label: formatMessage(Common.save), icon: <IconTabCalendar />, noArrow: true, topSeparator: true },
  ];
  const prompt = {
    title: question,
    leftButtonText: approve,
    rightButtonText: formatMessage(Common.cancel),
  };
  return { prompt, note, email, phone, items };
}

export function Prompts() {
  const { prompt, note, email, phone, items } = useSamples();
  const { formatMessage } = useIntl();
  const label = formatMessage(Messages.new_password);
  const live = {
    PROMPT_MODAL: () => gotoRoute('PROMPT_MODAL', prompt),
    PROMPT_MODAL_DELETE: () => gotoRoute('PROMPT_MODAL_DELETE', { ...prompt, content: note }),
    MENU_MODAL: () => gotoRoute('MENU_MODAL', { items }),
    'MENU_MODAL, in the corner': () => gotoRoute('MENU_MODAL', { items, rightTopMenu: true }),
    MODAL_TEXT_INPUT: () =>
      gotoRoute('MODAL_TEXT_INPUT', {
        value: note,
        location: { y: 300 },
        onChange: () => {},
        onSave: showAnswer,
      }),
    MODAL_ANIMATED_LIST: () =>
      gotoRoute('MODAL_ANIMATED_LIST', { data: people.slice(0, 9), onAdd: () => showAnswer('edit') }),
    MODAL_INPUT_INFO: () =>
      gotoRoute('MODAL_INPUT_INFO', {
        inputArray: [{ ...email, disabled: true }, phone],
        onFinish: showAnswer,
      }),
    SELECT_CONTACT_PHONE_EMAIL_MODAL: () =>
      gotoRoute('SELECT_CONTACT_PHONE_EMAIL_MODAL', { item: contact, onSelectCallback: showAnswer }),
    INPUT_PASSWORD_MODAL: () => gotoRoute('INPUT_PASSWORD_MODAL', { email: 'ngoc@example.com' }),
  };
  const shown = [
    <PromptModal {...prompt} />,
    <PromptModal {...prompt} modalType="warning" content={note} />,
    <MenuModal componentId="" items={items} />,
    <MenuModal componentId="" items={items} rightTopMenu />,
    <ModalAnimatedList componentId="" data={people.slice(0, 9)} onAdd={() => {}} />,
    <InputInfoModal componentId="" inputArray={[{ ...email, disabled: true }]} onFinish={showAnswer} />,
    <InputInfoModal componentId="" inputArray={[phone]} onFinish={showAnswer} />,
    <SelectContactModal item={contact} onSelectCallback={showAnswer} />,
    <SelectContactModal item={{ ...contact, need_select: false }} onSelectCallback={showAnswer} />,
    <InputPasswordModal email="ngoc@example.com" />,
    <InputPasswordModal email="ngoc@example.com" email_exists />,
  ];
  return (
    <>
      <Section title="Phone numbers and passwords">
        <PhoneNumberInput updatePhoneNumber={() => {}} />
        <PhoneNumberInput phoneNumber="0901234567" updatePhoneNumber={() => {}} />
        <PhoneNumberInput phoneNumber="0901234567" updatePhoneNumber={() => {}} disabled />
        <PasswordInput placeholder={label} />
        <PasswordInput
          label={label}
          defaultValue="Password1"
          error={formatMessage(Messages.password_length)}
        />
      </Section>
      <Section title="Dialogs that ask">
        {Object.entries(live).map(([name, open]) => (
          <AppButton key={name} label={name.replaceAll('_', '_\u200b')} bordered onPress={open} />
        ))}
        <Stage dialogs={shown} height={600} />
      </Section>
    </>
  );
}
