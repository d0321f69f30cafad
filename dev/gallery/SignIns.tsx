import { gotoRoute } from '@/services/navigation';
import { LanguageSwitch } from '@/subjects/language/LanguageSwitch';
import { AppMark } from '@/ui/AppMark';
import { AppButton } from '@/ui/buttons/Button';
import { SearchBox } from '@/ui/fields/SearchBox';
import { showAnswer } from './handlers';
import { Section } from './Section';

const sent = { phoneNumber: '0901000001', dialCode: '84' };
const account = { phone: '0901000001', phone_code: '84', email: 'user1@example.com' };
const shops = [
  {
    id: 1,
    name: 'Cà phê Mây Trắng',
    shop_username: 'maytrang',
    client_role: 'MANAGER',
    employee_name: 'Lê Gia Châu',
  },
  {
    id: 2,
    name: 'Kho trung tâm và điều phối khu vực miền Đông Nam Bộ, Thành phố Hồ Chí Minh',
    shop_username: 'kho',
    client_role: 'EMPLOYEE',
    employee_name: 'Nguyễn Hoàng Thị Bích Ngọc Phương Thảo',
  },
];
const screens = {
  'INPUT_PHONE_EMAIL, sign up': () => gotoRoute('INPUT_PHONE_EMAIL', { mode: 'signup' }),
  'INPUT_PHONE_EMAIL, other workplace': () =>
    gotoRoute('INPUT_PHONE_EMAIL', { mode: 'switch', shop: shops[1], user: account }),
  INPUT_PHONE: () => gotoRoute('INPUT_PHONE'),
  SELECT_SHOP_PRE_LOGIN: () =>
    gotoRoute('SELECT_SHOP_PRE_LOGIN', { listShop: shops, onSelectShop: showAnswer }),
  CHOOSE_COUNTRY: () => gotoRoute('CHOOSE_COUNTRY', { onDialCodeChange: showAnswer }),
  INPUT_VERIFICATION_CODE: () => gotoRoute('INPUT_VERIFICATION_CODE', sent),
  'INPUT_VERIFICATION_CODE, Firebase': () =>
    gotoRoute('INPUT_VERIFICATION_CODE', { ...sent, login_type: 'firebase' }),
  INPUT_OTP_MODAL: () => gotoRoute('INPUT_OTP_MODAL', { ...account, onSignIn: showAnswer }),
  VERIFY_ACCOUNT_MODAL: () => gotoRoute('VERIFY_ACCOUNT_MODAL', { need_validate_field: 'phone' }),
};

export const SignIns = () => (
  <>
    <Section title="Search">
      <SearchBox onChangeText={() => {}} />
    </Section>
    <Section title="Above the first screens">
      <AppMark />
      <LanguageSwitch />
    </Section>
    <Section title="Screens of signing in">
      {Object.entries(screens).map(([name, open]) => (
        <AppButton key={name} label={name} bordered onPress={open} />
      ))}
    </Section>
  </>
);
