/** A file to send. `uri` is its address, as returned by a picker, the camera or the file system. */
export interface FormFile {
  readonly uri: string;
  readonly name: string;
  readonly type: string;
}
export type FormValue = string | number | FormFile;

/** A multipart body as plain data. The service relies on the order and the names of its parts. */
export class Form {
  constructor(readonly parts: readonly (readonly [name: string, value: FormValue])[] = []) {}

  with(name: string, value: FormValue) {
    return new Form([...this.parts, [name, value]]);
  }

  get(name: string) {
    return this.parts.find(([one]) => one === name)?.[1];
  }

  /** Puts one part for each value in place of all parts of this name, at the end. Without values it removes them. */
  set(name: string, ...values: readonly FormValue[]) {
    const others = this.parts.filter(([one]) => one !== name);
    return new Form([...others, ...values.map(value => [name, value] as const)]);
  }
}
