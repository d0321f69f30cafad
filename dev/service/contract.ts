import type { Endpoints, Paging, RowOf } from '../../src/services/rest/endpoints';
import type { Envelope } from './reply';

/* How the stand-in service is held to `Endpoints`. */

export type Any = Endpoints[keyof Endpoints];

type Part<Endpoint, Name extends string> = Endpoint extends { readonly [N in Name]: infer Value }
  ? Value
  : never;

/** By name. Nobody has checked the values, and some calls take any name. */
type Sent<Fields, Value> = [Fields] extends [never]
  ? object
  : string extends keyof Fields
    ? Readonly<Record<string, Value>>
    : { readonly [Name in NamesOf<Fields>]?: Value };
type NamesOf<Fields> = Fields extends unknown ? (string extends keyof Fields ? never : keyof Fields) : never;

/** What one of these calls may send. */
export type QueryOf<Endpoint> = Sent<Part<Endpoint, 'query'>, string> & Sent<Paging, string>;
export type BodyOf<Endpoint> = Sent<Part<Endpoint, 'body'>, unknown>;

/** Paths outside `/api/v4/` begin with a slash here. */
export type Name<K> = K extends `${infer Method} ${infer Path}` ? K | `${Method} /${Path}` : never;
/** A record with all that the app relies on. What people have entered is given back as it came. */
export type Like<T> = T extends object
  ? { readonly [K in keyof T]: unknown extends T[K] ? unknown : Like<NonNullable<T[K]>> | null | undefined }
  : unknown;
/** The app takes every list plain or in pages. */
type ListLike<Row> = [Row] extends [never]
  ? never
  : readonly Like<Row>[] | { readonly items: readonly Like<Row>[]; readonly meta?: object };

/** What it may be answered. */
export type Answer<Endpoint> = Endpoint extends { readonly reply: infer Reply }
  ? Like<Reply> | ListLike<RowOf<Reply>> | Envelope | null | undefined
  : unknown;
