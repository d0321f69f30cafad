/** Resolves to true once the picture is in the photo library. Browsers save it by themselves, and show that. */
export type SavePicture = (uri: string) => Promise<boolean>;
