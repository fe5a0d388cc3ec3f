import { HTTP_INTERCEPTORS } from '@angular/common/http';
import { InjectionToken, ModuleWithProviders, NgModule } from '@angular/core';
import { AnswerLimitInterceptor } from './answer-limit.interceptor';

/** Address of the server for pictures and documents. */
export const API_URL = new InjectionToken<string>('my_apiUrl');

/** Gives the device services their server; the services themselves are provided in the root. */
@NgModule({ providers: [{ provide: HTTP_INTERCEPTORS, useClass: AnswerLimitInterceptor, multi: true }] })
export class MyModule {
  static forRoot(apiUrl: string): ModuleWithProviders<MyModule> {
    return { ngModule: MyModule, providers: [{ provide: API_URL, useValue: apiUrl }] };
  }
}
