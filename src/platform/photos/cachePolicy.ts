/** Only of what comes from the network. A copy of a photo of an identity card would outlive the photo. */
export const cachePolicyOf = (uri: string) => (uri.startsWith('http') ? 'disk' : 'none');
