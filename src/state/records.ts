/* Records of the service that more than one area reads. Fields keep the names that the service gives them. */

export type Id = string | number;

/** A choice from one of the service's lists (`element/list`): an hour, a minute, a payment method and so on. */
export interface ElementItem {
  readonly id: Id;
  readonly value: string;
  readonly name?: string;
}

export interface Privileges {
  readonly tabs?: Readonly<Record<string, unknown>>;
  readonly keys?: Readonly<Record<string, unknown>>;
  readonly is_salary_advance_enabled?: number;
}

export interface Shop {
  readonly name?: string;
  readonly username?: string;
  readonly address?: string;
  readonly dateFormat?: string;
  readonly timeFormat?: string;
  readonly need_field_update?: readonly string[];
  readonly need_verify_phone?: boolean | number;
  readonly need_verify_email?: boolean | number;
  readonly setup_steps?: readonly {
    readonly code: string;
    readonly is_done: number;
    readonly name?: string;
  }[];
  readonly surveys?: readonly { readonly template_type: string; readonly code?: string; readonly id?: Id }[];
  readonly show_app_review?: boolean | number;
  readonly clock_setting?: { readonly is_clock_offline?: boolean | number };
}

export interface PageMeta {
  readonly current_page: number;
  readonly total_pages: number;
  readonly total?: number;
}

export interface NotificationItem {
  readonly id: Id;
  readonly is_read: number;
  /** Usually begins with the name of whoever caused it. */
  readonly title?: string;
  readonly created_at?: string;
  readonly created_user_obj?: { readonly id?: Id; readonly name?: string } | null;
  /** What it is about, such as "request". */
  readonly source?: string;
  readonly data?: NotificationData;
}

/** The routing data of a notification or push message; `activity` names the screen that a tap opens. */
export interface NotificationData {
  readonly id?: Id;
  readonly activity?: string;
  readonly type?: string;
  readonly rid?: string;
  readonly data?: Readonly<Record<string, unknown>>;
  readonly [field: string]: unknown;
}

export interface OnboardingStep {
  readonly code: string;
  readonly is_done: number;
  readonly [field: string]: unknown;
}

export interface CurrentUser {
  readonly _id?: string;
  readonly id?: Id;
  readonly name?: string;
  readonly username?: string;
  readonly phone?: string;
  readonly email?: string;
  readonly emails?: readonly { readonly address: string }[];
  readonly address?: string;
  readonly birthday?: string;
  readonly sex?: string;
  /** Only in records stored by older versions of the app. */
  readonly apiToken?: string;
}

export interface OrganizationSetting {
  readonly clock_in_notification?: boolean | number;
  readonly clock_out_notification?: boolean | number;
  readonly late_clock_in_notification?: boolean | number;
  readonly over_clock_out_notification?: boolean | number;
  readonly share_location?: boolean | number;
  readonly auto_confirm_shift?: boolean | number;
}

/** The signed-in user's membership in a shop. */
export interface Organization {
  readonly organization_id: Id;
  readonly id?: Id;
  readonly user_id: Id;
  readonly shop_id: Id;
  readonly shop_username?: string;
  readonly region_id?: Id;
  readonly branch_id?: Id;
  readonly department_id?: Id;
  readonly branch_plus_ids?: readonly Id[];
  readonly client_role?: string;
  readonly is_demo_account?: number | string;
  readonly is_root?: number;
  readonly name?: string;
  readonly email?: string;
  readonly phone?: string;
  readonly phone_code?: Id;
  readonly address?: string;
  readonly birthday?: string;
  readonly identify?: Readonly<Record<string, unknown>>;
  readonly group?: string;
  /** The job title. */
  readonly position?: string;
  readonly shop_obj?: { readonly name?: string };
  readonly branch_obj?: { readonly name?: string };
  readonly region_obj?: { readonly name?: string };
  readonly user?: CurrentUser;
  readonly setting?: OrganizationSetting;
}
