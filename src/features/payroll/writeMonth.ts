interface Month {
  readonly month?: number | string;
  readonly year?: number | string;
}

/** "1/2027" */
export const writeMonth = ({ month, year }: Month) => [month, year].filter(Boolean).join('/');
