export { openSocket } from './open-socket';
