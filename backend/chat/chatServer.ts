import type { Server as HttpServer } from 'node:http';
import { Server } from 'socket.io';
import type { State } from '../state.ts';
import { answerChat } from './assistant.ts';

/** How long the assistant seems to think. */
const THINKING = 600;

/** The chat service's socket, beside the other services. */
export function openChat(server: HttpServer, state: State, origin: string): void {
  const sockets = new Server(server, { path: '/chat', transports: ['websocket'], cors: { origin: '*' } });
  sockets.on('connection', socket => {
    socket.on('webIn', ({ message }: { message: string }) => {
      setTimeout(() => {
        for (const { name, data } of answerChat(message, { state, origin })) socket.emit(name, data);
      }, THINKING);
    });
  });
}
