/**
 * Web pages, mail and calls, and the apps of stores and maps. Links may come from outside, and others could give
 * orders to any app on the phone.
 */
const allowed = /^(https?|mailto|tel|sms|market|itms|itms-apps|geo|maps|comgooglemaps):/i;

export const mayOpen = (url: string) => allowed.test(url);
