/*
 * Adds the calls of the onboarding screens to the app's `Endpoints` interface, giving the body and
 * reply of each under its method and path. It consists of types alone and does nothing at run
 * time.
 */
import type { Id } from '@/state';
import type { BusinessFields } from './company/FieldsPage';
import type { Tokens } from './company/foundOnce';

/**
 * Founding a company and updating one share this shape, which `toBody` fills. Only the name is
 * required.
 */
interface CompanyFields {
  readonly shop_name: string;
  readonly address?: string;
  readonly latitude?: number | null;
  readonly longitude?: number | null;
  readonly number_employee_expected?: string;
  readonly email?: string;
  readonly phone?: string;
  readonly business_field_ids?: readonly Id[];
  readonly use_purpose?: readonly string[];
  readonly hear_about_hoxly?: readonly string[];
}

/**
 * This extends the existing module because the file has imports of its own; without them, it would
 * declare a separate module.
 */
declare module '@/services/rest/endpoints' {
  interface Endpoints {
    'GET element/list-business-field': { reply: BusinessFields };
    /** Adds a workplace to an account. */
    'POST auth/new-business': { body: CompanyFields; reply: Tokens };
    'POST shop/update-user-and-shop-name': { body: CompanyFields; reply: Tokens };

    /** The link with which people join the company. Missing while it is closed. */
    'GET auth/shared-link/get': { reply: { readonly url?: string } };
    'GET auth/shared-link/generate': { reply: { readonly url?: string } };
    'GET auth/shared-link/close': { reply: { readonly url?: string } };
    'POST auth/shared-link/approve-join-request': { body: { user_ids: readonly Id[]; is_confirm: number } };

    /** Asks for a call from sales. */
    'POST shop/register-demo': {
      /**
       * What the user leaves out is sent as an empty string, while `onboarding_code` is there just
       * for a booking that belongs to a step of the guide.
       */
      body: {
        name: string;
        phone: string;
        phone_code: string;
        email: string;
        contact_time: string;
        onboarding_code?: string;
      };
    };
  }
}
