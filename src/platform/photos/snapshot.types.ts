export interface Snapshot {
  readonly uri: string;
  readonly name: string;
}
