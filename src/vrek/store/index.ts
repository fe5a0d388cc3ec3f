export { goOnAfterErrors, guardedReducers } from './guard';
export { answeredOperations, type RequestError, storeOperation } from './store-operation';
