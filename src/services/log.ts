import { logFile as file } from '@/platform/logFile';

/** Web tokens wherever they stand, and whatever a field called "…token" holds, also inside quoted JSON. */
const SECRETS = /(token\\*"\s*:\s*\\*")[^"\\]+|eyJ[\w-]+\.[\w-]+\.[\w-]*/gi;

/** Adds an entry to the log on the device, which a problem report uploads. Never fails. */
export const logFile = (text: string) => file.append(text.replace(SECRETS, '$1[token]')).catch(() => {});
