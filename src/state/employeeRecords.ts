import type { Id } from './records';

type Flag = boolean | number;

/** A region, branch, department or position of the company. */
export interface Unit {
  readonly id: Id;
  readonly name?: string;
  readonly description?: string;
}

/** What the members of an access group may do depends on its role. */
interface AccessGroup extends Unit {
  readonly client_role?: string;
}

/** An employee as lists and choosers show one. */
export interface Employee {
  /** The id of the user, not of their membership in the company. */
  readonly id: Id;
  readonly name?: string;
  readonly username?: string;
  /** The company's own code for the employee. */
  readonly identification?: string;
  readonly email?: string;
  /** Partly replaced by asterisks if the viewer may not see it. */
  readonly phone?: string;
  readonly phone_code?: Id;
  readonly position?: string;
  readonly department?: string;
  readonly shop_id?: Id;
  readonly branch_id?: Id;
  readonly region_obj?: Unit;
  readonly branch_obj?: Unit;
  readonly department_obj?: Unit;
  readonly position_obj?: Unit;
  readonly group_obj?: AccessGroup;
  /** The phones with which the employee may clock in and out. */
  readonly time_keeper?: {
    readonly mobile?: readonly { readonly id: Id; readonly name?: string; readonly os?: string }[];
  };
  readonly is_not_login_before?: Flag;
  /** Whether this is the owner of the company's account. */
  readonly is_root?: Flag;
}

export interface EmployeeDetail extends Employee {
  readonly region?: string;
  readonly branch?: string;
  /** A calendar day, not to be converted between time zones: "YYYY-MM-DD 00:00:00". */
  readonly birthday?: string;
  readonly address?: string;
  /** "1" male, "0" female. */
  readonly sex?: string;
  readonly is_identify?: Flag;
  readonly identify?: {
    readonly identify_card?: string;
    readonly identify_date?: string;
    readonly identify_issue_in?: string;
  };
  readonly other_info?: {
    readonly ethnic?: string;
    readonly religion?: string;
    readonly is_married?: number;
    readonly note?: string;
    readonly educational_level_obj?: Unit;
  };
  readonly permanent?: { readonly domicile?: string };
  readonly salary?: number;
  readonly payroll_config_obj?: { readonly id: Id };
  readonly payroll_config_element_obj?: { readonly id: Id };
  readonly bank?: {
    readonly bank_name?: string;
    readonly bank_account_name?: string;
    readonly bank_account?: string;
  };
}

/** Somebody who has opened the company's invite link and waits for approval. */
export interface JoinRequest {
  readonly id: Id;
  readonly name: string;
  readonly email?: string;
  readonly phone?: string;
}
