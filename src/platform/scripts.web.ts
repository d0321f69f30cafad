declare global {
  /** Metro's: every import() calls it with what the build wrote down. */
  var __loadBundleAsync: (scripts: string) => Promise<void>;
}

const load = globalThis.__loadBundleAsync;

/**
 * The build names a script after those that it requires, with spaces between. All are fetched at once but taken in
 * this order, since an import() runs what is there without asking for the rest.
 */
globalThis.__loadBundleAsync = async scripts => {
  const paths = scripts.split(' ');
  for (const href of paths.slice(1))
    document.head.append(
      Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href }),
    );
  // Chromium answers the first request after a preload that failed with the same failure, without asking anybody.
  for (const path of paths) await load(path).catch(() => load(path));
};
