/** A page of ours that hands its own address to the one that opened it. */
export const getRedirect = (_ofPhones: string) => `${location.origin}/signed-in.html`;
