export { NotificationTypes } from 'client-constants';
export { ClientsModule } from './clients.module';
