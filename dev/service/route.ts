import type { Endpoints } from '../../src/services/rest/endpoints';
import type { ElementItem } from '../../src/state';
import type { Fields } from './body';
import type { Company, Member } from './company';
import type { Answer, Any, BodyOf, Name, QueryOf } from './contract';
import type { Reply } from './reply';

export interface Call<Endpoint = Any> {
  readonly company: Company;
  readonly query: QueryOf<Endpoint>;
  /** What a JSON or multipart body holds, by name. */
  readonly body: BodyOf<Endpoint>;
  /** The same with every part of a name that was sent more than once. */
  readonly fields: Fields;
  /** The address under which the caller knows the service, without a slash at the end. */
  readonly origin: string;
  /** The last part of the path, for routes with `:id` in its place. */
  readonly id: string;
  /** Says a text of `words` in the language of the calling app. Refusals are always said so. */
  readonly say: (text: string) => string;
  /** The time zone of the calling device. */
  readonly timezone: string;
  /** Sends a change to everybody who listens to this channel. */
  readonly tell: (channel: string, data: unknown) => unknown;
}

export interface MemberCall<Endpoint = Any> extends Call<Endpoint> {
  readonly member: Member;
  /** The id of the caller's session. */
  readonly session: string;
}

/** Returns the `data` of the reply. It may change the company, which later calls then show. */
export type Route<C extends Call = MemberCall> = (call: C) => unknown;

/** What the service answers to each of the app's calls. */
export type Routes = {
  readonly [K in keyof Endpoints as Name<K>]?: (call: MemberCall<Endpoints[K]>) => Answer<Endpoints[K]>;
};
/** The same for people who haven't signed in. */
export type OpenRoutes = {
  readonly [K in keyof Endpoints as Name<K>]?: (call: Call<Endpoints[K]>) => Answer<Endpoints[K]>;
};

type AnyFields<Value> = Readonly<Record<string, Value>>;

/** A route of a foreign service. Returns the whole reply, which has another format than ours. */
export type ForeignRoute = (
  call: Omit<Call, 'query' | 'body'> & {
    readonly query: AnyFields<string>;
    readonly body: AnyFields<unknown>;
  },
) => Reply;
export type ForeignRoutes = Readonly<Record<string, ForeignRoute>>;

/** What a file in `routes` exports: any of these. */
export interface Area {
  readonly routes?: Routes;
  /** For people who haven't signed in. */
  readonly openRoutes?: OpenRoutes;
  readonly foreignRoutes?: ForeignRoutes;
  /** Rows of `element/list`, by type. */
  readonly elements?: Readonly<Record<string, readonly ElementItem[]>>;
}

/** All other paths belong to the app's own files. */
export const isCall = (path: string) => /^\/(api|maps|notification|timesheet|v1)\//.test(path);
