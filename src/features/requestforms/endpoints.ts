import type { Employee, Id, Unit } from '@/state';
import type { ReceiverFields } from '@/subjects/requests/fields';
import type { DayOffKind } from './leave/leaveTypes';

/** By the type of leave. */
export type Advances = Readonly<
  Record<string, readonly { readonly day_off?: number; readonly month?: number }[]>
>;

/** A kind of allowance, such as one of the ways to be paid in advance. */
export interface AllowanceKind {
  readonly id: Id;
  readonly allowance_name?: string;
}

/** A kind into which the company has divided a type of request. */
export interface SubType {
  readonly id: Id;
  readonly value: string;
  readonly label: string;
}

/** An advance that somebody has not accounted for yet. */
export interface OpenAdvance {
  readonly id: Id;
  readonly title?: string;
}

declare module '@/services/rest/endpoints' {
  interface Endpoints {
    /** Sends what the receiver of a shift has to add to a request. */
    'POST request/update-request': {
      body: ReceiverFields & { id: Id; type: string };
    };
    /** Who may approve a request at one of its levels. */
    'GET request/approver-list-for-choosing': {
      query: {
        step_index?: number;
        process_id?: Id;
        request_type?: string;
        user_id?: Id;
        keyword?: string;
        'filter[name]'?: string;
      };
      reply: readonly Employee[];
    };

    'GET setup/get-request-type-setting': {
      query: { type?: string; parent_request_value?: string };
      reply: readonly SubType[];
    };
    'GET allowance/list-child-allowances': {
      query: { parent_alias: string };
      reply: readonly AllowanceKind[];
    };
    'GET request/list-advance': {
      query: { user_id?: Id; advance_group_id?: Id };
      reply: readonly OpenAdvance[];
    };
    'GET shop-element/list': { query: { type: string }; reply: readonly Unit[] };
    'GET onleave/get-list-dayoff-type': { reply: readonly DayOffKind[] };
    'GET onleave/get-dayoff-by-onleavetype': {
      query: { user_id?: Id; onleave_type_ids: readonly Id[] };
      reply: Advances;
    };
  }
}
