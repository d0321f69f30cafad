/** The address to which a provider's page returns. On phones, the system passes it on to the app. */
export const getRedirect = (phoneAddress: string) => phoneAddress;
