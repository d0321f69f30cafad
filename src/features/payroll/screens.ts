import type { ScreenTable } from '@/services/navigation/screenTable';

export const screens: ScreenTable = {};
