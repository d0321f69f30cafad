declare global {
  /** A part of Metro. Every import() calls it with the scripts that the build has listed. */
  var __loadBundleAsync: (scripts: string) => Promise<void>;
}

const load = globalThis.__loadBundleAsync;

/**
 * The build lists a script after those that it requires, separated by spaces (see `dev/bundler`). All are
 * fetched at once, but must run in this order, because an import() doesn't wait for what is missing.
 */
globalThis.__loadBundleAsync = async scripts => {
  const paths = scripts.split(' ');
  for (const href of paths.slice(1))
    document.head.append(
      Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href }),
    );
  // After a preload has failed, Chromium also fails the next request without sending it, so a second try is
  // needed.
  for (const path of paths) await load(path).catch(() => load(path));
};
