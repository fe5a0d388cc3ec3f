export * from './instrumentation.module';
