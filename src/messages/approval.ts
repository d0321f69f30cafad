import { texts } from './catalogue';

export const Messages = texts({
  accept_at: ['Approved at', 'Chấp thuận lúc'],
  deny_at: ['Denied at', 'Từ chối lúc'],
  deny_request: ['Deny request', 'Từ chối yêu cầu'],
});
