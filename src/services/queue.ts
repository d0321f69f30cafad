/** Makes a queue, in which each step starts when the one before it has ended, even if that has failed. */
export function createQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return <T>(step: () => Promise<T>): Promise<T> => {
    const done = last.then(step);
    last = done.catch(() => {});
    return done;
  };
}
