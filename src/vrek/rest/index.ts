export { checkApiModule } from './api-module-guards';
export { COLLECTION_FORMATS } from './collection-formats';
export { Configuration, type ConfigurationParameters } from './configuration';
export { CustomHttpParameterCodec } from './encoder';
export type { Param } from './param';
export { type Answer, type CallArguments, type Observe, type RequestOptions, RestService } from './rest-service';
