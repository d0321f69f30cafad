export interface CrashReporter {
  start(codeBundleId: string): void;
  notify(error: Error): void;
  setUser(id: string): void;
}
