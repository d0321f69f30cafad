import { logFile as file } from '@/platform/files/logFile';

/**
 * JSON web tokens anywhere in the text, and the values of all fields whose names end in "token", even in JSON
 * that is quoted within other JSON.
 */
const SECRETS = /(token\\*"\s*:\s*\\*")[^"\\]+|eyJ[\w-]+\.[\w-]+\.[\w-]*/gi;

/** Adds an entry to the log on the device, which is uploaded with problem reports. Never rejects. */
export const logFile = (text: string) => file.append(text.replace(SECRETS, '$1[token]')).catch(() => {});
