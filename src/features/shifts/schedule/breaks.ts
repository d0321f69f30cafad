import type { BreakTime } from '../records';
import { formatDefinitionHours } from './definitionHours';

export const describeBreaks = (breaks: readonly BreakTime[]) => breaks.map(formatDefinitionHours).join(', ');
