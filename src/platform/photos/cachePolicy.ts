/** The library would keep a copy of what is on the device already: one of an identity card would outlive the photo. */
export const cachePolicyOf = (uri: string) => (uri.startsWith('file:') ? 'none' : 'disk');
