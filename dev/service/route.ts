import type { Company, Member } from './company';
import type { Reply } from './reply';

export interface Call {
  readonly company: Company;
  readonly query: Readonly<Record<string, string>>;
  /** What a JSON or multipart body holds, by name. */
  readonly body: Readonly<Record<string, unknown>>;
  /** The last part of the path, for routes with `:id` in its place. */
  readonly id: string;
  /** The language of the app that calls; any other reads English. */
  readonly isVietnamese: boolean;
  /** Of the device that calls. */
  readonly timezone: string;
}

export interface MemberCall extends Call {
  readonly member: Member;
}

/** Gives the reply's `data`. What it changes in the company, later calls show. */
export type Route<C extends Call = MemberCall> = (call: C) => unknown;

/** By method and path: below `/api/v4/` without a leading slash, the other families with their full path. */
export type Routes<C extends Call = MemberCall> = Readonly<Record<string, Route<C>>>;

/** Of a service that is not ours: gives the whole reply, which has another form. */
export type ForeignRoute = (call: Call) => Reply;

/** Everything else on the same address belongs to the app's own files. */
export const isCall = (path: string) => /^\/(api|notification|timesheet|v1)\//.test(path);
