/**
 * The props of what has more to tell than its name: in browsers the texts with these ids, separated by blanks, on phones
 * the `hint`.
 */
export type Described = (ids: string, hint?: string) => object;
