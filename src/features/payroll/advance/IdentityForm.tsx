import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/salaryAdvance';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import { askOnScreen } from '@/services/notices/ask';
import { selectors } from '@/state';
import { theme } from '@/theme';
import { FormChoice } from '@/ui/form/FormChoice';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { FormInput } from '@/ui/form/FormInput';
import { FormQuestion } from '@/ui/form/FormQuestion';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import type { Bank } from '../props';
import { type IdentityData, readKnown, toLoanForm } from './identityData';
import { PhotoBox } from './PhotoBox';
import { takeIdentityPhoto } from './photoGuides';
import { type Side, useIdentityPhotos } from './useIdentityPhotos';
import { useLoan } from './useLoan';

interface Choice {
  readonly bank: Bank;
  readonly banks: readonly Bank[];
}
const chooseBank = (held?: readonly Bank[]) =>
  askOnScreen<Choice>(onAnswer =>
    gotoRoute('SELECT_BANK', { banks: held, onSelectBank: (bank, banks) => onAnswer({ bank, banks }) }),
  );

/** The identity data that a supplier checks before it lends for the first time. It leaves with the loan itself. */
export default function IdentityForm({ componentId, ...opened }: PropsOf<'KYC_FORM_INPUT'>) {
  const { formatMessage } = useIntl();
  const member = useSelector(selectors.getUserOrganization);
  const [data, setData] = useState(() => readKnown(member));
  const [banks, setBanks] = useState<readonly Bank[]>();
  const { photos, add } = useIdentityPhotos();
  const { makeLoan } = useLoan(opened.home, opened.hasUntoldTerms ? opened.supplier.key : undefined);
  const { name, phone, birthday, address, card, issued, issuedIn, account, holder, bank, kind } = data;
  const { portrait, front, back } = photos;
  const { errors, check } = useChecks({
    name: !name.trim(),
    phone: !phone,
    birthday: !birthday,
    address: !address.trim(),
    card: !card,
    issued: !issued,
    issuedIn: !issuedIn.trim(),
    bank: !bank?.swift_code,
    account: !account,
    holder: !holder.trim(),
    portrait: !portrait,
    front: !front,
    back: !back,
  });

  const change = (part: Partial<IdentityData>) => setData(held => ({ ...held, ...part }));
  const kinds = (['cmnd', 'cccd'] as const).map(id => ({ id, name: formatMessage(Messages[id]) }));
  const type = formatMessage(Messages[kind]);
  async function take(side: Side) {
    const uri = await takeIdentityPhoto(side, type);
    if (uri) await add(side, uri);
  }
  const send = () =>
    check() && portrait && front && back && makeLoan(toLoanForm(opened, data, { portrait, front, back }));

  type TextField = 'name' | 'address' | 'card' | 'issuedIn' | 'account' | 'holder';
  const text = (field: TextField) => ({
    required: true,
    value: data[field],
    error: errors[field],
    onChangeText: (typed: string) => change({ [field]: typed }),
  });
  const day = (field: 'birthday' | 'issued') => ({
    required: true,
    date: data[field],
    outputFormat: 'YYYY-MM-DD',
    error: errors[field],
    onDateChange: (chosen: string) => change({ [field]: chosen }),
  });
  const photo = (side: Side) => ({
    uri: photos[side]?.uri,
    error: errors[side],
    onPress: () => void take(side),
  });

  return (
    <FormPage
      componentId={componentId}
      title={formatMessage(Messages.credentials)}
      buttons={[{ label: formatMessage(Common.confirm), onPress: send }]}
    >
      <FormInput {...text('name')} label={formatMessage(Common.full_name)} />
      <FormInput disabled label={formatMessage(Common.phone_number)} value={phone} error={errors.phone} />
      <FormDatePicker {...day('birthday')} label={formatMessage(Common.birthday)} />
      <FormInput {...text('address')} label={formatMessage(Messages.current_address)} />
      <FormInput {...text('card')} inputMode="numeric" label={formatMessage(Messages.identify_card)} />
      <FormDatePicker {...day('issued')} label={formatMessage(Messages.identify_date)} />
      <FormInput {...text('issuedIn')} label={formatMessage(Messages.identify_issue_in)} />
      <FormQuestion<Choice>
        required
        screen="SELECT_BANK"
        label={formatMessage(Messages.banking)}
        placeholder={formatMessage(Messages.select_bank)}
        value={bank?.name}
        error={errors.bank}
        ask={() => chooseBank(banks)}
        onSelect={choice => {
          change({ bank: choice.bank });
          setBanks(choice.banks);
        }}
      />
      <FormInput
        {...text('account')}
        inputMode="numeric"
        label={`${formatMessage(Common.bank_account)} (${formatMessage(Messages.account_no_hint)})`}
      />
      <FormInput {...text('holder')} label={formatMessage(Messages.bank_account_name)} />
      <FormChoice<(typeof kinds)[number]>
        label={formatMessage(Messages.select_authentication_documents)}
        list={{ data: kinds }}
        selected={kinds.find(({ id }) => id === kind)}
        onSelect={({ id }) => change({ kind: id })}
      />
      <View style={styles.photos}>
        <PhotoBox {...photo('portrait')} label={formatMessage(Messages.take_portrait_photo)} />
        <PhotoBox {...photo('front')} label={formatMessage(Messages.front_identify_card)} />
        <PhotoBox {...photo('back')} label={formatMessage(Messages.back_identify_card)} />
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({ photos: { flexDirection: 'row', gap: theme.space.card } });
