import type { CrashReporter } from './crashReporter.types';

export const crashReporter: CrashReporter = { start() {}, notify() {}, setUser() {} };
