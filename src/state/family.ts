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
 * changes it. The empty call is needed because TypeScript infers either all type arguments of a call or none.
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
