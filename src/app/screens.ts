import { registerLoaded, registerScreen } from '@/platform/navigation';
import CustomAlertModal from '@/ui/dialogs/CustomAlertModal';
import CustomConfirmModal from '@/ui/dialogs/CustomConfirmModal';
import Spinner from '@/ui/dialogs/Spinner';

/** A screen opens, and the rows, tabs and links that lead to it show, once it stands here. */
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

  registerScreen('INTRO', () => import('@/features/signupflow/Intro'));
  registerScreen('JOIN_YOUR_TEAM', () => import('@/features/signupflow/JoinYourTeam'));
  registerScreen('PERMISSION_ASKING', () => import('@/features/signupflow/PermissionAsking'));

  registerScreen('TAB_ACCOUNT', () => import('@/features/accounttab/AccountTab'));
}
