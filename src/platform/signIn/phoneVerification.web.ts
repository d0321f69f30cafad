import type { PhoneVerification } from './phoneVerification.types';

const refuse = () => {
  throw new Error('Browsers cannot verify a phone number');
};

export const phoneVerification: PhoneVerification = {
  isAvailable: () => false,
  verify: refuse,
  confirm: refuse,
};
