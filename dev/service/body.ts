import type { IncomingMessage } from 'node:http';
import { HttpError } from './reply';
import { quote } from './speech';

export interface SentFile {
  readonly name: string;
  readonly type: string;
  readonly size: number;
}

const contents = new WeakMap<object, Buffer>();

/** What was in a file that was sent. */
export const contentOf = (file: SentFile) => contents.get(file);

export type Fields = readonly (readonly [name: string, value: unknown])[];

const LIMIT = 32 * 1024 * 1024;

async function readAll(request: IncomingMessage) {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request) {
    size += chunk.length;
    if (size <= LIMIT) chunks.push(chunk);
  }
  if (size > LIMIT) throw new HttpError(413);
  return Buffer.concat(chunks);
}

async function readForm(bytes: Buffer, type: string): Promise<Fields> {
  const reply = new Response(new Uint8Array(bytes), { headers: { 'Content-Type': type } });
  // React Native's types also apply here, and don't know that a form can be read.
  const form = (await reply.formData()) as unknown as Iterable<[string, string | File]>;
  return Promise.all(
    [...form].map(async ([name, value]) => {
      if (typeof value === 'string') return [name, quote(value)] as const;
      const file: SentFile = { name: value.name, type: value.type, size: value.size };
      contents.set(file, Buffer.from(await value.arrayBuffer()));
      return [name, file] as const;
    }),
  );
}

function readJson(text: string): Fields {
  const value: unknown = JSON.parse(text, (_, part) => (typeof part === 'string' ? quote(part) : part));
  return value instanceof Object && !Array.isArray(value) ? Object.entries(value) : [['', value]];
}

/** The parts of a form, or the fields of a JSON object. Any other JSON value gets an empty name. */
export async function readFields(request: IncomingMessage): Promise<Fields> {
  const bytes = await readAll(request);
  const type = request.headers['content-type'] ?? '';
  if (!bytes.length) return [];
  try {
    return type.startsWith('multipart/') ? await readForm(bytes, type) : readJson(bytes.toString());
  } catch {
    throw new HttpError(400);
  }
}
