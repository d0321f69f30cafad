import type { ClockStatus, Id, Unit } from '@/state';
import type { SimpleFormProps } from '@/subjects/simpleScreens/useSimpleForm';

/** Where clocking is allowed. */
export interface ClockPlace {
  readonly id: Id;
  /** Wi-Fi networks have none. */
  readonly type?: 'location' | 'qrcode' | 'wan-ip';
  readonly name?: string;
  readonly branch_id?: Id;
  readonly branch_obj?: Unit;
  readonly extra_branch_ids?: readonly Id[];
  readonly extra_branch_obj?: readonly Unit[];
  readonly department_id?: Id;
  readonly department?: Unit;
  readonly user_ids?: readonly Id[];
  readonly address?: string;
  readonly latitude?: number;
  readonly longitude?: number;
  /** In metres; as typed until the place is saved. */
  readonly radius?: number | string;
  readonly bssid?: string;
  /** Whether clocking takes the access point's BSSID too, not just the network's name. */
  readonly is_both_bssid_ssid?: 0 | 1;
  readonly ip?: string;
  readonly other_info?: string;
  /** Whether a scan of the QR code sends the position along. */
  readonly is_location?: boolean | number;
  readonly qrcode_data?: { readonly qrcode_id: Id };
}

interface LocationFormProps extends SimpleFormProps<ClockPlace> {
  readonly from_started_step?: boolean;
}

interface PinProps {
  readonly clockInOutStatus: ClockStatus;
}

interface MyQrCodeProps {
  readonly onSuccess?: (code: string) => void;
}

declare module '@/records/stored' {
  interface Records {
    clockPlace: ClockPlace;
  }
}

declare module '@/services/navigation' {
  interface ScreenProps {
    TAB_INOUT_SHIFT: object;
    PIN_CLOCK_MODAL: PinProps;
    MY_QRCODE: MyQrCodeProps;
    LOCATION_LIST_SCREEN: object;
    ADD_LOCATION_SCREEN: LocationFormProps;
    WIFI_LIST_SCREEN: object;
    WIFI_FORM_SCREEN: SimpleFormProps<ClockPlace>;
    QR_LIST_SCREEN: object;
    QR_FORM_SCREEN: SimpleFormProps<ClockPlace>;
    WAN_IP_LIST_SCREEN: object;
    WAN_IP_FORM_SCREEN: SimpleFormProps<ClockPlace>;
  }
}
