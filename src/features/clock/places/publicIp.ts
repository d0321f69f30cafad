import { config } from '@/platform/config';
import { send } from '@/platform/network/http';

const addressOf = () => config.IP_URL || (config.SERVICE && `${config.SERVICE}/v1/ip`);

/** Without a server that tells, the address has to be typed. */
export const hasIpEcho = () => addressOf() !== '';

/** The address under which this device reaches the internet. The server is not ours: it gets no token. */
export async function fetchPublicIp(): Promise<string> {
  const url = `${addressOf()}?format=json`;
  const reply = await send({ method: 'GET', url, headers: {}, timeoutMs: 10_000 });
  const { ip }: { readonly ip?: string } = JSON.parse(await reply.text());
  if (!ip) throw new Error('The server has told no address');
  return ip;
}
