import { Messages } from '@/messages/news';
import { readId, type ScreenTable, withProps } from '@/services/navigation/screenTable';
import type { AnnouncementRoom } from './props';

/** News posts are opened with the record, of which only the id counts. */
const readRecord = (data: Readonly<Record<string, unknown>>) => {
  const record = readId(data);
  return record && { data: record };
};

const readRoom = ({ room }: Readonly<Record<string, unknown>>) => {
  const { rid, name, room_role } = (room ?? {}) as Partial<AnnouncementRoom>;
  return typeof rid === 'string' ? { room: { rid, name: String(name ?? ''), room_role } } : undefined;
};

/** Only pages of the web: an address from outside could also hold a script. */
const readPage = ({ url }: Readonly<Record<string, unknown>>) =>
  typeof url === 'string' && /^https?:\/\//i.test(url) ? { url } : undefined;

const help = () => import('./help/HelpArticles');
const alone = { read: () => ({}) };

export const screens = {
  ADD_RULE: () => import('./rules/RuleForm'),
  TAB_NOTIFICATIONS: { load: () => import('./NotificationCentre'), ...alone },
  LIST_INFORMATIONS: { load: () => import('./posts/PostList'), ...alone },
  LIST_RULES: { load: () => import('./rules/RuleList'), ...alone },
  RULE_DETAIL: { load: () => import('./rules/RuleDetail'), read: readId },
  INFORMATION_DETAIL: { load: () => import('./posts/PostDetail'), read: readRecord },
  ADD_INFORMATION: () => import('./posts/PostForm'),
  CREATE_CATEGORY_MODAL: () => import('./posts/CategoryForm'),
  CONFIRMED_EMPLOYEES: () => import('./posts/ConfirmedEmployees'),
  ANNOUNCEMENT_LIST: { load: () => import('./announcements/AnnouncementList'), read: readRoom },
  ANNOUNCEMENT_FORM: () => import('./announcements/AnnouncementForm'),
  FAQ: { ...withProps(help, { path: 'news/hoxly-faq', title: Messages.system_f_g }), ...alone },
  USER_GUIDE_SCREEN: {
    ...withProps(help, { path: 'news/hoxly-user-guide', title: Messages.instructions_of_use }),
    ...alone,
  },
  FAQ_DETAIL: () => import('./help/HelpArticlePage'),
  WEBVIEW_SCREEN: { load: () => import('./help/WebViewPage'), read: readPage },
  ABOUT_HOXLY_SCREEN: { load: () => import('./help/About'), ...alone },
  SETTING_NOTIFICATION: { load: () => import('./notifications/NotificationSettings'), ...alone },
} satisfies ScreenTable;
