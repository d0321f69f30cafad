import { createHash, randomUUID } from 'node:crypto';

/** In place of the phone's. */
export const digest = async (text: string) => createHash('sha256').update(text).digest('hex');
export const createSalt = randomUUID;
