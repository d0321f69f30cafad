let open = 0;

/** Whether one of the system's questions, asked for by the app, is waiting for an answer. */
export const isAsking = () => open > 0;

/** Wrap each request for a permission in this: Android treats its question as if the user had left the app. */
export async function whileAsking<T>(answer: Promise<T>) {
  open += 1;
  try {
    return await answer;
  } finally {
    open -= 1;
  }
}
