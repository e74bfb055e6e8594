export { sendRequest } from './send-request';
