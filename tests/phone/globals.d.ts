/** The phone's system: "android" or "ios". */
declare const PLATFORM: 'android' | 'ios';
/** When the phone is switched on, in milliseconds since 1970. */
declare const STARTS_AT: number;
/** How many minutes each time zone is ahead then. */
declare const ZONES: Readonly<Record<string, number>>;
/** What lies in the service's folders. */
declare const FILES: Readonly<Record<string, readonly string[]>>;
/** The name of the journey to play. Without one, all names are printed. */
declare const JOURNEY: string;
/** Runs the app's own bundle. */
declare function runApp(): void;
/** The engine's only way out. */
declare function print(...words: readonly unknown[]): void;
declare const HermesInternal: {
  enablePromiseRejectionTracker(options: {
    allRejections: boolean;
    onUnhandled: (id: number, error: unknown) => void;
    onHandled: () => void;
  }): void;
};
/** React's own. */
declare function RN$stopSurface(rootTag: number): void;
