import { Form } from '../files/form';
import { toFormData } from '../files/formData';
import type { Send } from './http.types';

/** The reply is read to its end here, so that the time-out covers the whole call. */
export const send: Send = async ({ url, body, timeoutMs, ...request }) => {
  const content = body instanceof Form ? await toFormData(body) : body;
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), timeoutMs);
  try {
    const reply = await fetch(url, { ...request, body: content, signal: abort.signal });
    const text = await reply.text();
    return { status: reply.status, statusText: reply.statusText, text: async () => text };
  } catch (cause) {
    // Each platform words these errors differently, and none tells an unknown host from a lost connection.
    throw new Error(abort.signal.aborted ? 'Request timed out' : 'Network request failed', { cause });
  } finally {
    clearTimeout(timer);
  }
};
