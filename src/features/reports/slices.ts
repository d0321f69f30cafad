import { theme } from '@/theme';

/** Colours for any number of slices. */
export const colorSlices = (count: number, colors: readonly string[]) =>
  Array.from({ length: count }, (_, at) => colors[at % colors.length] ?? theme.colorPrimary);

export const writePercent = (value: number) => `${Math.round(value * 100) / 100}%`;
