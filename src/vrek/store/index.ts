export { answeredOperations, type RequestError, storeOperation } from './store-operation';
