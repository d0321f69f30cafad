import { readId, type ScreenTable } from '@/services/navigation/screenTable';

export const screens: ScreenTable = {
  LIST_RULES: { load: () => import('./rules/RuleList'), read: () => ({}) },
  RULE_DETAIL: { load: () => import('./rules/RuleDetail'), read: readId },
};
