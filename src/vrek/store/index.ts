export { type RequestError, storeOperation } from './store-operation';
