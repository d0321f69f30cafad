/** Saves the file with the browser's other downloads; one of another site opens in a tab instead. */
export function saveFile(url: string, name = '') {
  const link = document.createElement('a');
  Object.assign(link, { href: url, download: name, target: '_blank', rel: 'noopener' });
  link.click();
}
