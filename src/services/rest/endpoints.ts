import type { Form } from '@/platform/files/form';
import type { Query } from './query';

/**
 * What the service offers, by method and path. Each area says in its `endpoints.ts` what it calls, as in
 * `'GET news/detail': { query: { news_id: Id }; reply: CompanyRule }`; what several areas call stands in the
 * `endpoints.ts` of a lower floor. Calls take their types from here, and the stand-in service has to answer them.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the areas fill it.
export interface Endpoints {}

type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

declare const reply: unique symbol;
type Unchecked<Reply> = string & { readonly [reply]: Reply };

/** For what only comes together while the app runs, such as an address that the service has sent. */
export const uncheckedPath = <Reply = unknown>(text: string) => text as Unchecked<Reply>;

type Known<M extends Method, Call = keyof Endpoints> = Call extends `${M} ${infer P}` ? P : never;
export type Path<M extends Method = 'GET'> = Known<M> | Unchecked<unknown>;

type Part<
  M extends Method,
  P,
  Name extends string,
  Missing = undefined,
> = `${M} ${P & string}` extends infer Call extends keyof Endpoints
  ? Endpoints[Call] extends { readonly [N in Name]: infer Value }
    ? Value
    : Missing
  : never;

/** Lists also take the number of a page, or come whole. */
export interface Paging {
  readonly page?: number;
  readonly is_all?: number;
}

export type QueryOf<P> = P extends Unchecked<unknown> ? Query : Part<'GET', P, 'query', unknown> & Paging;

export type FieldsOf<P, M extends Method = 'POST'> =
  P extends Unchecked<unknown> ? object : Part<M, P, 'body'>;

type OrForm<Fields> = Fields | Form<keyof Fields & string>;
export type BodyOf<M extends Method, P> = OrForm<FieldsOf<P, M>>;

/** Whatever is asked, the service may answer with nothing. */
export type ReplyOf<M extends Method, P> =
  (P extends Unchecked<infer Reply> ? Reply : Part<M, P, 'reply'>) | undefined;

/** A row of a list, whether that comes in pages or not. */
export type RowOf<Reply> = unknown extends Reply
  ? unknown
  : Reply extends readonly (infer Row)[]
    ? Row
    : Reply extends { readonly items?: readonly (infer Row)[] }
      ? Row
      : never;

/** Files in a form: each is a part of its own, "image_0" and so on, and the list names these parts. */
export type Files<List extends string, Prefix extends string = 'image_'> = {
  readonly [Part in List | `${Prefix}${number}`]?: unknown;
};
