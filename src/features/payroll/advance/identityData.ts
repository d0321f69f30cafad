import { config } from '@/platform/config';
import { Form, type FormFile } from '@/platform/files/form';
import type { Organization } from '@/state';
import { readDateTime } from '@/ui/form/dateTexts';
import type { Bank, IdentityFormProps } from '../props';
import type { Side } from './useIdentityPhotos';

/** Dates are "YYYY-MM-DD". */
export interface IdentityData {
  readonly name: string;
  readonly phone: string;
  readonly birthday: string;
  readonly address: string;
  readonly card: string;
  readonly issued: string;
  readonly issuedIn: string;
  readonly account: string;
  readonly holder: string;
  readonly bank?: Bank;
  readonly kind: 'cmnd' | 'cccd';
}

const toText = (value: unknown) => String(value ?? '');
/** Empty for what isn't a date. */
const toDay = (value: unknown) => readDateTime(toText(value))?.format('YYYY-MM-DD') ?? '';

/** What the company already knows about the user. */
export function readKnown({
  name,
  phone,
  birthday,
  address,
  identify,
}: Partial<Organization> = {}): IdentityData {
  return {
    name: toText(name),
    phone: toText(phone).replace('+84', '0'),
    birthday: toDay(birthday),
    address: toText(address),
    card: toText(identify?.identify_card),
    issued: toDay(identify?.identify_date),
    issuedIn: toText(identify?.identify_issue_in),
    account: '',
    holder: '',
    kind: 'cmnd',
  };
}

/** The service relies on the order of the parts. */
export const toLoanForm = (
  { supplier, amount }: Pick<IdentityFormProps, 'supplier' | 'amount'>,
  data: IdentityData,
  photos: Readonly<Record<Side, FormFile>>,
) =>
  new Form([
    ['supplier_key', supplier.key || config.LOAN_SUPPLIER],
    ['amount', amount],
    ['driver', supplier.driver ?? ''],
    ['supplier_name', supplier.name],
    ['with_kyc', 1],
    ['name', data.name],
    ['phone', data.phone],
    ['address', data.address],
    ['birthday', data.birthday],
    ['id_card_number', data.card],
    ['date_of_issue', data.issued],
    ['place_of_issue', data.issuedIn],
    ['phone_code', 84],
    ['bank_account', data.account],
    ['bank_account_name', data.holder],
    ['bank_swiftcode', data.bank?.swift_code ?? ''],
    ['id_card_type', data.kind],
    ['portrait_picture', photos.portrait],
    ['front_id_card_picture', photos.front],
    ['back_id_card_picture', photos.back],
  ]);
