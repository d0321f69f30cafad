/** Where a provider's page leads back to: an address that the system hands to the app. */
export const getRedirect = (ofPhones: string) => ofPhones;
