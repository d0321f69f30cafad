export interface ActionSheet {
  readonly title?: string;
  readonly options: readonly string[];
  /** The option that destroys something. */
  readonly destructiveIndex?: number;
}

/** Resolves to the index of the chosen option, or to undefined if the user cancels. */
export type ShowActionSheet = (sheet: ActionSheet, cancelLabel: string) => Promise<number | undefined>;
