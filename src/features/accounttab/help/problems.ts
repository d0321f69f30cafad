import type { MessageEntry } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/support';

interface Issue {
  readonly label: MessageEntry;
  /** Decides which log goes along. */
  readonly key: string;
  /** What to try before asking for help. */
  readonly guides?: readonly MessageEntry[];
}

export interface Problem {
  readonly label: MessageEntry;
  readonly type: string;
  readonly issues: readonly Issue[];
}

const issue = (label: MessageEntry, key = label.id, guides?: Issue['guides']): Issue => ({
  label,
  key,
  guides,
});

/** What people need help with. */
export const problems: readonly Problem[] = [
  {
    label: Messages.tab_in_out_history,
    type: 'attendance',
    issues: [
      issue(Messages.the_software_record_incorrect, undefined, [
        Messages.check_your_location_on_map,
        Messages.enable_disable_location,
        Messages.restart_and_try_again,
      ]),
      issue(Messages.report_tracking_gps, 'time_tracking'),
      issue(Messages.do_not_show_shift),
      issue(Common.other),
    ],
  },
  {
    label: Common.request,
    type: 'request',
    issues: [
      issue(Messages.unable_send_request),
      issue(Messages.unable_approve_decline_request),
      issue(Messages.display_not_match_content_request),
      issue(Messages.request_filter_not_working),
      issue(Common.other),
    ],
  },
  {
    label: Messages.tasks,
    type: 'task',
    issues: [
      issue(Messages.not_creating_new_task),
      issue(Messages.unable_to_view_task_detail, 'other'),
      issue(Messages.unable_to_update_tasks, 'other'),
      issue(Messages.task_other_problem, 'other'),
    ],
  },
  {
    label: Messages.calendar,
    type: 'calendar',
    issues: [issue(Messages.not_display_events_by_date), issue(Common.other)],
  },
  {
    label: Messages.notification,
    type: 'notification',
    issues: [
      issue(Messages.no_notification_received),
      issue(Messages.unable_to_create_news_rules),
      issue(Common.other),
    ],
  },
  { label: Common.other, type: 'other', issues: [] },
];
