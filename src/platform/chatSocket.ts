import { io, type Socket } from 'socket.io-client';

export type ChatSocket = Pick<Socket, 'on' | 'emit' | 'close'>;

/** Connects to the chat service; a lost connection comes back by itself. */
export const openChatSocket = (endpoint: string, path: string): ChatSocket =>
  io(endpoint, { path, transports: ['websocket'], forceNew: true });
