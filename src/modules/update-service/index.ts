export * from './update-service';
export * from './update.modal.module';
