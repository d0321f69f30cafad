import { CryptoDigestAlgorithm, digestStringAsync, getRandomBytes } from 'expo-crypto';
import type { CreateSalt, Digest } from './digest.types';

export const digest: Digest = text => digestStringAsync(CryptoDigestAlgorithm.SHA256, text);

export const createSalt: CreateSalt = () => getRandomBytes(16).join('-');
