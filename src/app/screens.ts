import { registerLoaded, registerScreen } from '@/platform/navigation';
import { hasAccounts } from '@/services/session/identityToolkit';
import CustomAlertModal from '@/ui/dialogs/CustomAlertModal';
import CustomConfirmModal from '@/ui/dialogs/CustomConfirmModal';
import Spinner from '@/ui/dialogs/Spinner';

/** Only screens registered here can be opened. Rows, tabs and links that lead to others are hidden. */
export function registerScreens() {
  registerLoaded('SPINNER', Spinner);
  registerLoaded('CUSTOM_ALERT_MODAL', CustomAlertModal);
  registerLoaded('CUSTOM_CONFIRM_MODAL', CustomConfirmModal);
  registerScreen('ALERT_MODAL', () => import('@/ui/dialogs/AlertModal'));
  registerScreen('CONFIRM_MODAL', () => import('@/ui/dialogs/ConfirmModal'));
  registerScreen('CONFIRM_UPDATE_MODAL', () => import('@/ui/dialogs/ConfirmUpdateModal'));
  registerScreen('WRONG_VERIFICATION_CODE_MODAL', () => import('@/ui/dialogs/WrongVerificationCodeModal'));
  registerScreen('NETWORK_DISCONNECTED_ALERT', () => import('@/ui/dialogs/NetworkDisconnectedAlert'));
  registerScreen('CODEPUSH_PROGRESS', () => import('@/ui/dialogs/CodePushProgress'));

  registerScreen('PROMPT_MODAL', () => import('@/ui/dialogs/PromptModal'));
  registerScreen('PROMPT_MODAL_DELETE', () => import('@/ui/dialogs/PromptModal'), { modalType: 'warning' });
  registerScreen('MENU_MODAL', () => import('@/ui/dialogs/MenuModal'));
  registerScreen('MODAL_TEXT_INPUT', () => import('@/ui/dialogs/ModalTextInput'));
  registerScreen('MODAL_ANIMATED_LIST', () => import('@/ui/dialogs/ModalAnimatedList'));
  registerScreen('MODAL_INPUT_INFO', () => import('@/ui/dialogs/InputInfoModal'));
  registerScreen('SELECT_CONTACT_PHONE_EMAIL_MODAL', () => import('@/ui/dialogs/SelectContactModal'));
  if (hasAccounts()) registerScreen('INPUT_PASSWORD_MODAL', () => import('@/ui/dialogs/InputPasswordModal'));
  registerScreen('DATE_TIME_PICKER', () => import('@/ui/dialogs/DateTimePicker'));
  registerScreen('RICH_TEXT_EDITOR_MODAL', () => import('@/ui/editor/RichTextEditorModal'));

  registerScreen('PICKER', () => import('@/ui/lists/Picker'));
  registerScreen('GENERAL_FILTER', () => import('@/ui/filters/GeneralFilter'));
  registerScreen('FILTER_SHIFT', () => import('@/ui/filters/FilterShift'));
  const filter = () => import('@/ui/filters/FilterScreen');
  registerScreen('FILTER_REGION', filter, { list: 'region' });
  registerScreen('FILTER_BRANCH', filter, { list: 'branch' });
  registerScreen('FILTER_DEPARTMENT', filter, { list: 'department' });
  registerScreen('FILTER_POSITION', filter, { list: 'position' });
  registerScreen('FILTER_EMPLOYEE', filter, { list: 'employee' });
  registerScreen('FILTER_YEAR', filter, { list: 'year' });
  registerScreen('FILTER_MONTH', filter, { list: 'month' });
  registerScreen('FILTER_REQUEST', filter, { list: 'request' });

  const camera = () => import('@/ui/camera');
  registerScreen('CAMERA', async () => ({ default: (await camera()).Camera }));
  registerScreen('SCAN_QRCODE', async () => ({ default: (await camera()).ScanCode }));

  registerScreen('INTRO', () => import('@/features/signupflow/Intro'));
  registerScreen('JOIN_YOUR_TEAM', () => import('@/features/signupflow/JoinYourTeam'));
  registerScreen('PERMISSION_ASKING', () => import('@/features/signupflow/PermissionAsking'));

  registerScreen('INPUT_PHONE_EMAIL', () => import('@/features/auth/screens/SignIn'));
  registerScreen('INPUT_PHONE', () => import('@/features/auth/screens/InputPhone'));
  registerScreen('SELECT_SHOP_PRE_LOGIN', () => import('@/features/auth/screens/SelectShop'));
  registerScreen('SWITCH_VERIFICATION', () => import('@/features/auth/screens/SwitchVerification'));
  registerScreen('INPUT_VERIFICATION_CODE', () => import('@/features/auth/screens/VerificationCode'));
  registerScreen('INPUT_OTP_MODAL', () => import('@/features/auth/screens/OneTimeCode'));
  registerScreen('VERIFY_ACCOUNT_MODAL', () => import('@/features/auth/screens/VerifyAccount'));
  registerScreen('CHOOSE_COUNTRY', () => import('@/features/accounttab/country/ChooseCountry'));

  registerScreen('MODAL_LOCKSCREEN_CONFIRM', () => import('@/features/auth/lock/AppLock'));

  // The tab asks for the clock status at once, so its workflows are loaded along with it.
  registerScreen('TAB_INOUT_SHIFT', async () => {
    const [screen] = await Promise.all([import('@/features/clock/home/HomeTab'), import('@/effects/clock')]);
    return screen;
  });
  registerScreen('SHIFT_SELECT_MODAL', () => import('@/features/clock/chooser/ShiftChooser'));
  registerScreen('OFFLINE_CLOCK', () => import('@/features/clock/OfflineClock'));
  registerScreen('OFFLINE_TIMESHEET_LIST', () => import('@/features/clock/offline/OfflineTimeSheetList'));
  registerScreen('OFFLINE_SYNCING_DIALOG', () => import('@/features/clock/offline/OfflineSyncingDialog'));
  registerScreen('PHOTO_OR_CODE', () => import('@/features/clock/PhotoOrCode'));
  registerScreen('GPS_FAILURE', () => import('@/features/clock/GpsFailure'));
  registerScreen('FACE_NOT_RECOGNISED', () => import('@/features/clock/FaceNotRecognised'));
  registerScreen('BATTERY_GUIDE', () => import('@/features/clock/battery/BatteryGuide'));

  const employees = () => import('@/features/orgadmin/employees/Employees');
  registerScreen('TAB_EMPLOYEES', employees);
  registerScreen('ADD_EMPLOYEE_TO_SHIFT', employees, { isNormalList: true, backButton: true });
  registerScreen('ADD_EMPLOYEE', () => import('@/features/orgadmin/employees/AddEmployee'));

  registerScreen('TAB_ACCOUNT', () => import('@/features/accounttab/AccountTab'));

  registerScreen('TAB_ACCOUNT_MANAGE_TOOL', () => import('@/features/orgadmin/tools/ManagerTools'));
  registerScreen('LIST_MENU', () => import('@/features/orgadmin/tools/ListMenu'));
  const unitList = () => import('@/features/orgadmin/units/UnitList');
  registerScreen('REGION_LIST_SCREEN', unitList, { kind: 'region' });
  registerScreen('BRANCH_LIST_SCREEN', unitList, { kind: 'branch' });
  registerScreen('DEPARTMENT_LIST_SCREEN', unitList, { kind: 'department' });
  registerScreen('POSITION_LIST_SCREEN', unitList, { kind: 'position' });
  const unitForm = () => import('@/features/orgadmin/units/UnitForm');
  registerScreen('REGION_FORM_SCREEN', unitForm, { kind: 'region' });
  registerScreen('BRANCH_FORM_SCREEN', () => import('@/features/orgadmin/units/BranchForm'));
  registerScreen('DEPARTMENT_FORM_SCREEN', unitForm, { kind: 'department' });
  registerScreen('POSITION_FORM_SCREEN', unitForm, { kind: 'position' });
}
