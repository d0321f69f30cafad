/**
 * Makes an action creator that also carries its type. The function returns the action's fields besides
 * `type`; leave it out if there are none: `action('SET_LOCALE', (locale: string) => ({ locale }))`.
 */
export function action<const T extends string>(type: T): (() => { readonly type: T }) & { readonly type: T };
export function action<const T extends string, A extends readonly unknown[], F extends object>(
  type: T,
  fields: (...given: A) => F,
): ((...given: A) => { readonly type: T } & Readonly<F>) & { readonly type: T };
export function action(type: string, fields?: (...given: readonly unknown[]) => object) {
  return Object.assign((...given: readonly unknown[]) => ({ type, ...fields?.(...given) }), { type });
}

/** A single creator, keyed by its name. */
type Named<N extends string, T extends string, F extends string, V> = {
  readonly [K in N]: ((value: V) => { readonly type: T } & { readonly [field in F]: V }) & {
    readonly type: T;
  };
};

/**
 * Makes the actions of a call to the service, given the types of its payload and its result:
 * `...triple<Query, Shift[]>()('fetchShifts', 'FETCH_SHIFTS')` adds `fetchShiftsRequest`,
 * `fetchShiftsSuccess` and `fetchShiftsFailed`. The empty call is needed because TypeScript infers either all
 * type arguments of a call or none.
 */
export const triple =
  <P, R>() =>
  <const N extends string, const T extends string>(name: N, type: T) =>
    ({
      [`${name}Request`]: action(`${type}_REQUEST`, (payload: P) => ({ payload })),
      [`${name}Success`]: action(`${type}_SUCCESS`, (result: R) => ({ result })),
      [`${name}Failed`]: action(`${type}_FAILED`, (error: unknown) => ({ error })),
    }) as Named<`${N}Request`, `${T}_REQUEST`, 'payload', P> &
      Named<`${N}Success`, `${T}_SUCCESS`, 'result', R> &
      Named<`${N}Failed`, `${T}_FAILED`, 'error', unknown>;

type Creators = Readonly<
  Record<string, ((...given: never[]) => { readonly type: string }) & { readonly type: string }>
>;

/** The action types of these creators as constants, each under its own name. */
export const typesOf = <C extends Creators>(creators: C) =>
  Object.fromEntries(Object.values(creators).map(({ type }) => [type, type])) as {
    readonly [P in C[keyof C]['type']]: P;
  };

export type ActionOf<C extends Creators> = ReturnType<C[keyof C]>;

/**
 * Makes the reducer for a slice of the state from its initial value and a handler for each action that
 * changes it. Called twice for the same reason as `triple`.
 */
export const slice =
  <A extends { readonly type: string }>() =>
  <S extends object>(
    initial: S,
    handlers: {
      readonly [T in A['type']]?: (state: NoInfer<S>, action: Extract<A, { type: T }>) => NoInfer<S>;
    },
  ) =>
  (state: S = initial, action: A): S => {
    const handle = handlers[action.type as A['type']] as ((state: S, action: A) => S) | undefined;
    return handle ? handle(state, action) : state;
  };
