export { goOnAfterErrors, guardedReducers } from './guard';
export { OpenQuestions } from './open-questions';
export { answeredOperations, type RequestError, storeOperation } from './store-operation';
