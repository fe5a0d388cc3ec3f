export * from './websocket.module';
export * from './websocket.service';
