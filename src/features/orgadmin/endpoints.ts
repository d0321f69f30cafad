import type { Id } from '@/state';

declare module '@/services/rest/endpoints' {
  interface Endpoints {
    /** The code that the company would give its next employee. */
    'GET element/get-last-item': {
      query: { type: 'employee' };
      reply: { readonly last_item_value?: string };
    };
    'POST employee/send-invitation-email': { body: { user_id: Id } };
    /** Deletes the company with all that belongs to it. */
    'POST shop/deactive': { body?: undefined };
  }
}
