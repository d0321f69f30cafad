import { type OverlayTable, type ScreenTable, withProps } from '@/services/navigation/screenTable';

const camera = () => import('./camera');

export const screens = {
  ALERT_MODAL: () => import('./dialogs/AlertModal'),
  CONFIRM_MODAL: () => import('./dialogs/ConfirmModal'),

  PROMPT_MODAL: () => import('./dialogs/PromptModal'),
  PROMPT_MODAL_DELETE: withProps(() => import('./dialogs/PromptModal'), {
    modalType: 'warning',
    danger: true,
  }),
  MENU_MODAL: () => import('./dialogs/MenuModal'),
  MODAL_TEXT_INPUT: () => import('./dialogs/ModalTextInput'),
  MODAL_ANIMATED_LIST: () => import('./dialogs/ModalAnimatedList'),
  DATE_TIME_PICKER: () => import('./dialogs/DateTimePicker'),
  RICH_TEXT_EDITOR_MODAL: () => import('./editor/RichTextEditorModal'),

  PREVIEW: () => import('./preview/Preview'),
  PDF_MODAL: () => import('./files/PdfPage'),

  PICKER: () => import('./lists/Picker'),

  CAMERA: async () => ({ default: (await camera()).Camera }),
  SCAN_QRCODE: async () => ({ default: (await camera()).ScanCode }),
} satisfies ScreenTable;

export const overlays: OverlayTable = {
  BOTTOM_MODAL: () => import('./dialogs/BottomModalSheet'),
  CONFIRM_UPDATE_MODAL: () => import('./dialogs/ConfirmUpdateModal'),
  WRONG_VERIFICATION_CODE_MODAL: () => import('./dialogs/WrongVerificationCodeModal'),
  NETWORK_DISCONNECTED_ALERT: () => import('./dialogs/NetworkDisconnectedAlert'),
  CODEPUSH_PROGRESS: () => import('./dialogs/CodePushProgress'),
  ACTION_SHEET: () => import('./dialogs/ActionSheetModal'),
  PERIOD: () => import('./calendar/PeriodModal'),
  MONTH: () => import('./calendar/MonthModal'),
  YEAR: () => import('./calendar/YearModal'),
};
