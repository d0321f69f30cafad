import type { Id } from './records';

type Flag = boolean | number;

/** A region, branch, department or position of the company. */
export interface Unit {
  readonly id: Id;
  readonly name?: string;
  readonly description?: string;
}

/** What an access group may do hangs on its role. */
interface AccessGroup extends Unit {
  readonly client_role?: string;
}

/** An employee as lists and choosers show one. */
export interface Employee {
  /** The user's, not the membership's. */
  readonly id: Id;
  readonly name?: string;
  readonly username?: string;
  /** The company's own code for the employee. */
  readonly identification?: string;
  readonly email?: string;
  /** With asterisks when it is hidden from the viewer. */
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
  /** The phones that the employee may clock with. */
  readonly time_keeper?: {
    readonly mobile?: readonly { readonly id: Id; readonly name?: string; readonly os?: string }[];
  };
  readonly is_not_login_before?: Flag;
  /** The account that the company belongs to. */
  readonly is_root?: Flag;
}

export interface EmployeeDetail extends Employee {
  readonly region?: string;
  readonly branch?: string;
  /** A calendar day, whatever the zone: "YYYY-MM-DD 00:00:00". */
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
