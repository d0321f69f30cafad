import { getDecodeUriContent } from '@/services/words/text';

/**
 * The service may have it percent-encoded, and then it has no tags. What has some is as it was written, and the signs in
 * its links belong to them.
 */
export const readHtml = (html = '') => (html.includes('<') ? html : getDecodeUriContent(html));
