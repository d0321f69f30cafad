import type { CreateSalt, Digest } from './digest.types';

export const digest: Digest = async text => {
  const bytes = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(text));
  return Array.from(new Uint8Array(bytes), byte => byte.toString(16).padStart(2, '0')).join('');
};

export const createSalt: CreateSalt = () => crypto.getRandomValues(new Uint8Array(16)).join('-');
