import { io } from 'socket.io-client';

import type { OpenSocket } from './types';

export const openSocket: OpenSocket = (address, extraHeaders) =>
  io(address, { extraHeaders, forceNew: true, reconnection: false });
