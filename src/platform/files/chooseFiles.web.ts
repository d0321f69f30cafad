/** Opens the browser's file picker. Empty if the user has cancelled. */
export async function chooseFiles(options: Partial<HTMLInputElement>): Promise<readonly File[]> {
  const input = document.createElement('input');
  Object.assign(input, { type: 'file', hidden: true, ...options });
  // Some browsers drop an input that isn't on the page.
  document.body.append(input);
  try {
    await new Promise(resolve => {
      input.onchange = resolve;
      input.oncancel = resolve;
      // If the tap was too long ago, this throws, whereas `click` would silently do nothing.
      input.showPicker();
    });
    return Array.from(input.files ?? []);
  } finally {
    input.remove();
  }
}
