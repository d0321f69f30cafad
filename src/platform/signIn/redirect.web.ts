/** This page passes its own address on to the page that opened it. */
export const getRedirect = (_phoneAddress: string) => `${location.origin}/signed-in.html`;
