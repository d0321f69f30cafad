/** Rates are fractions: 0.015 is "1.50%". */
export const writeRate = (rate: number) => `${(rate * 100).toFixed(2)}%`;
