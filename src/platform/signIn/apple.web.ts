import type { Provider } from './types';

export const apple: Provider = { isAvailable: () => false, signIn: async () => undefined };
