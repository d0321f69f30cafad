const toBytes = (text: string) => String.fromCharCode(...new TextEncoder().encode(text));
const toText = (bytes: string) =>
  new TextDecoder().decode(Uint8Array.from(bytes, letter => letter.charCodeAt(0)));

/** As much of Node's as tokens need. */
export const Buffer = {
  from(text: string, form?: string) {
    const bytes = form ? atob(text.replaceAll('-', '+').replaceAll('_', '/')) : toBytes(text);
    return {
      toString: (wanted?: string) =>
        wanted ? btoa(bytes).replaceAll('+', '-').replaceAll('/', '_').replace(/=+$/, '') : toText(bytes),
    };
  },
};
