export * from './application.service';
export * from './my.module';
export * from './network.service';
export * from './notification.service';
export * from './uuid.service';
export * from './window-ref.service';
