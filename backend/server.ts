import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { extname } from 'node:path';
import { openChat } from './chat/chatServer.ts';
import { createBackend } from './createBackend.ts';
import { readStaticFile } from './http/staticFiles.ts';

const port = Number(process.env.PORT ?? 4000);
const staticFolder = process.env.STATIC_DIR;
const backend = createBackend({
  brand: process.env.APP_NAME === 'CALMIQUOR' ? 'calmiquor' : 'calmitov',
  // The app has to get along without the customer's region for a moment.
  delays: { BranchIdBranchStockIdLatitudeLongitude: 1000, BranchIdBranchStockIdUserAddress: 1000 },
});

const openToAll = {
  'access-control-allow-origin': '*',
  'access-control-allow-headers': '*, authorization',
  'access-control-allow-methods': 'GET, POST, PUT, PATCH, DELETE',
  'access-control-expose-headers': 'date',
  'access-control-max-age': '86400',
};

async function toRequest(message: IncomingMessage, signal: AbortSignal): Promise<Request> {
  const parts: Buffer[] = [];
  for await (const part of message) parts.push(part);
  return new Request(new URL(message.url ?? '/', `http://${message.headers.host}`), {
    method: message.method,
    headers: Object.entries(message.headers).map(([name, value]): [string, string] => [name, String(value)]),
    body: parts.length > 0 ? Buffer.concat(parts) : undefined,
    signal,
  });
}

async function answerWithFile(path: string, message: IncomingMessage, response: ServerResponse) {
  const file = staticFolder && message.method === 'GET' && (await readStaticFile(staticFolder, path));
  if (file) response.writeHead(200, { 'content-type': file.type, ...openToAll }).end(file.content);
  return Boolean(file);
}

async function answer(message: IncomingMessage, response: ServerResponse) {
  if (message.method === 'OPTIONS') {
    response.writeHead(204, openToAll).end();
    return;
  }
  const { pathname } = new URL(message.url ?? '/', 'http://localhost');
  // Files go out as they are: the start of the web build waits for them.
  if (extname(pathname) && (await answerWithFile(pathname, message, response))) return;
  const gone = new AbortController();
  response.on('close', () => gone.abort());

  const result = await backend.fetch(await toRequest(message, gone.signal));
  // The app's own addresses. What the app itself asks for and isn't there stays missing.
  const wantsPage = message.headers.accept?.includes('text/html');
  if (result.status === 404 && wantsPage && (await answerWithFile(pathname, message, response))) return;
  response.writeHead(result.status, { ...Object.fromEntries(result.headers), ...openToAll });
  response.end(Buffer.from(await result.arrayBuffer()));
}

const server = createServer((message, response) => {
  answer(message, response).catch(error => {
    // A lost connection is part of the game; anything else is a fault of the server's.
    if (!(error instanceof TypeError && error.message === 'Network request failed')) {
      console.error(error);
      response.destroy();
      return;
    }
    // Of an answer that breaks off after its beginning browsers say so; one that never came they ask for again.
    response.writeHead(200, { 'content-length': '2', ...openToAll });
    response.write('{', () => response.destroy());
  });
});

server.on('error', (error: NodeJS.ErrnoException) => {
  console.error(
    error.code === 'EADDRINUSE'
      ? `Port ${port} is in use. Set PORT to another one, or end the program that has it.`
      : error.message,
  );
  process.exit(1);
});
openChat(server, backend.state, `http://localhost:${port}`);
server.listen(port, () => console.log(`The local back end listens on http://localhost:${port}`));
