import type { PermissionStatus } from '@/platform/permissions/types';
import type { ContactEntry } from '@/services/device/contacts';
import type { Path } from '@/services/rest/endpoints';
import type { Unit } from '@/state';

export interface PermissionAskingProps {
  readonly onSkip?: () => void;
  readonly onFinish?: (status: PermissionStatus) => void;
}

interface CompanyFormProps {
  /** 1 to found another company, in place of completing the present one. */
  readonly is_add_business?: number;
}

/** A department, a position or a branch that isn't saved yet. Only branches have an address. */
export interface NewItem {
  readonly name: string;
  readonly address?: string;
  readonly latlng?: { readonly lat: number; readonly lng: number };
}

interface NewItemBase {
  readonly title: string;
  readonly showAddress?: boolean;
}

interface AddItemProps extends NewItemBase {
  readonly mode?: undefined;
  readonly cb: (item: NewItem) => void;
}

interface EditItemProps extends NewItemBase {
  readonly mode: 'edit-delete';
  readonly data: NewItem;
  readonly cbUpdate: (item: NewItem) => void;
  readonly cbDelete: (item: NewItem) => void;
}

type ItemFormProps = AddItemProps | EditItemProps;

interface AccessGroupProps {
  readonly listData: readonly Unit[];
  readonly data?: Unit;
  readonly onItemSelect: (group: Unit) => void;
}

interface PhoneContactsProps {
  readonly data: readonly ContactEntry[];
  /** The list of employees to go back to. */
  readonly tabEmployeeId: string;
}

export interface NamedItem {
  readonly name: string;
  readonly [field: string]: unknown;
}

export interface ItemChoiceProps {
  readonly title?: string;
  readonly items?: readonly NamedItem[];
  /** Where to load the items if there are none; relative to the REST base URL. */
  readonly api?: Path;
  readonly multiple?: boolean;
  /** The field that holds an item's key. */
  readonly keyIndex?: string;
  readonly onSelect?: (choice: NamedItem | readonly NamedItem[], items?: readonly NamedItem[]) => void;
}

declare module '@/services/navigation' {
  interface ScreenProps {
    INTRO: object;
    JOIN_YOUR_TEAM: object;
    PERMISSION_ASKING: PermissionAskingProps;
    UPDATE_COMPANY_INFO: CompanyFormProps;
    MODAL_ORGANIZATION_HOXLY: object;
    MODAL_ADD_ITEM: ItemFormProps;
    MODAL_LIST_ITEM: AccessGroupProps;
    SHARE_LINK_SCREEN: object;
    APPROVAL_SHARE_LINK_REQUEST: object;
    SELECT_CONTACT_SCREEN: PhoneContactsProps;
    ADD_FROM_CONTACT_SCREEN: PhoneContactsProps;
    BOOK_A_CONSULTATION: object;
    MODAL_ONBOARDING_STEP: object;
    GENERAL_SELECT_ITEMS: ItemChoiceProps;
  }
}
