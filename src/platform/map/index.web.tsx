export { PlainMap as Map } from './plain-map';
