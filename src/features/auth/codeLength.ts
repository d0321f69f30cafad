import { AuthType } from '@/services/constants';

/** Firebase sends longer codes than the service itself. */
export const codeLength = (type?: string) => (type === AuthType.AUTH_TYPE_FIREBASE ? 6 : 5);
