/** A file to send. `uri` is its address, as returned by a picker, the camera or the file system. */
export interface FormFile {
  readonly uri: string;
  readonly name: string;
  readonly type: string;
}
export type FormValue = string | number | FormFile;

/** A multipart body as plain data. The service relies on the order and the names of its parts. */
export class Form<const Name extends string = string> {
  constructor(readonly parts: readonly (readonly [name: Name, value: FormValue])[] = []) {}

  with<N extends string>(name: N, value: FormValue) {
    return new Form<Name | N>([...this.parts, [name, value]]);
  }

  get(name: Name) {
    return this.parts.find(([one]) => one === name)?.[1];
  }

  /** Puts one part for each value in place of all parts of this name, at the end. Without values it removes them. */
  set<N extends string>(name: N, ...values: readonly FormValue[]) {
    const others = this.parts.filter(([one]) => one !== (name as string));
    return new Form<Name | N>([...others, ...values.map(value => [name, value] as const)]);
  }
}
