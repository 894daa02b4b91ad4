/*
 * Serves a built web app from a folder; the server is returned, so a caller can wait for it and
 * close it.
 */
import { readFile } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';
import { serve } from '@hono/node-server';
import { Hono } from 'hono';

const types: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.yaml': 'text/yaml',
};

/** Serves the built app: its files, and its one page for every other address. */
export function serveApp(folder: string, port: number) {
  const app = new Hono().get('*', async context => {
    const path = join(folder, normalize(decodeURIComponent(context.req.path)));
    // The extension decides: /logo.png is read as a file and gives 404 if it's missing, while
    // /policies/7 has none and gets index.html, where the app's own routing takes over.
    const file = extname(path) ? path : join(folder, 'index.html');
    try {
      const type = types[extname(file)] ?? 'application/octet-stream';
      return context.body(new Uint8Array(await readFile(file)), 200, { 'Content-Type': type });
    } catch {
      return context.notFound();
    }
  });
  return serve({ fetch: app.fetch, port });
}
