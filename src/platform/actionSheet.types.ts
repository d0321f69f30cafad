export interface ActionSheet {
  readonly title?: string;
  readonly options: readonly string[];
  /** The option that destroys something. */
  readonly destructiveIndex?: number;
}

/** Answers with the chosen option's index, or undefined when the user chose none. */
export type ShowActionSheet = (sheet: ActionSheet, cancelLabel: string) => Promise<number | undefined>;
