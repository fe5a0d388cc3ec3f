export { goOnAfterErrors, guardedReducers } from './guard';
export { OpenQuestions, questionKey } from './open-questions';
export { failureOf, operationOf, type OperationState } from './outcome';
export { answeredOperations, type RequestError, storeOperation } from './store-operation';
