import { createReadStream } from 'node:fs';
import { readFile, stat } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, normalize, sep } from 'node:path';
import { pipeline } from 'node:stream/promises';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

const TYPES: Readonly<Record<string, string>> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.txt': 'text/plain; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.mp3': 'audio/mpeg',
  '.woff2': 'font/woff2',
};

/** Content types to compress. Images, sounds and fonts are compressed already. */
const IS_TEXT = /^text|json|svg/;
/** Names with a content hash, such as "index-BxY2_q9Z.js". The content of such a file never changes. */
const HAS_HASH = /-[\w-]{8}\.\w+$/;

const compressors = {
  br: (data: Buffer) => promisify(brotliCompress)(data, { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } }),
  gzip: (data: Buffer) => promisify(gzip)(data),
};

/** Sends files from the given folders. Hidden files, and those outside of the folders, can't be reached. */
export class Files {
  private readonly compressed = new Map<string, { readonly tag: string; readonly data: Promise<Buffer> }>();

  /** The folder for each beginning of a path. The first match counts, so "/" comes last. */
  constructor(private readonly folders: Readonly<Record<string, string>>) {}

  async answer(path: string, request: IncomingMessage, response: ServerResponse): Promise<void> {
    const file = this.find(path);
    const state = file ? await stat(file).catch(() => null) : null;
    if (!file || !state?.isFile()) {
      response.writeHead(404, { 'Content-Type': 'text/plain' }).end('Not found');
      return;
    }
    const type = TYPES[extname(file)] ?? 'application/octet-stream';
    const tag = `"${state.size.toString(36)}-${Math.round(state.mtimeMs).toString(36)}"`;
    response.setHeader('Content-Type', type);
    response.setHeader('ETag', tag);
    response.setHeader('Vary', 'Accept-Encoding');
    response.setHeader(
      'Cache-Control',
      HAS_HASH.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache',
    );
    if (request.headers['if-none-match']?.includes(tag)) {
      response.writeHead(304).end();
      return;
    }
    const encoding = IS_TEXT.test(type) ? chooseEncoding(request) : null;
    if (encoding) {
      const data = await this.compress(file, tag, encoding);
      response.writeHead(200, { 'Content-Encoding': encoding, 'Content-Length': data.length });
      response.end(request.method === 'HEAD' ? undefined : data);
      return;
    }
    response.writeHead(200, { 'Content-Length': state.size });
    if (request.method === 'HEAD') response.end();
    else await pipeline(createReadStream(file), response);
  }

  private find(path: string): string | null {
    const [beginning, folder] = Object.entries(this.folders).find(([start]) => path.startsWith(start)) ?? [];
    if (!beginning || !folder || path.includes('\0')) return null;
    const file = normalize(join(folder, path.slice(beginning.length) || 'index.html'));
    const isHidden = file.slice(folder.length).includes(`${sep}.`);
    return file.startsWith(folder + sep) && !isHidden ? file : null;
  }

  private compress(file: string, tag: string, encoding: keyof typeof compressors): Promise<Buffer> {
    const key = `${encoding} ${file}`;
    const known = this.compressed.get(key);
    if (known?.tag === tag) return known.data;
    const data = readFile(file).then(compressors[encoding]);
    this.compressed.set(key, { tag, data });
    data.catch(() => this.compressed.delete(key));
    return data;
  }
}

function chooseEncoding({ headers }: IncomingMessage): keyof typeof compressors | null {
  const accepted = String(headers['accept-encoding'] ?? '');
  if (/\bbr\b/.test(accepted)) return 'br';
  return /\bgzip\b/.test(accepted) ? 'gzip' : null;
}
