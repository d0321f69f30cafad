import { CryptoDigestAlgorithm, digestStringAsync, getRandomBytes } from 'expo-crypto';

export const digest = (text: string) => digestStringAsync(CryptoDigestAlgorithm.SHA256, text);

/** Sixteen random bytes, as text. */
export const createSalt = () => getRandomBytes(16).join('-');
