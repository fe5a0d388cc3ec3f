import { Component, NgModule } from '@angular/core';
import { BrowserModule, platformBrowser } from '@angular/platform-browser';
import { StoreModule } from '@ngrx/store';
import { EffectsModule } from '@ngrx/effects';
import { IonApp, provideIonicAngular } from '@ionic/angular';

@Component({ selector: 'app-root', imports: [IonApp], template: `<ion-app>Hallo</ion-app>` })
class AppComponent {}

@NgModule({
  imports: [BrowserModule, StoreModule.forRoot({}), EffectsModule.forRoot([]), AppComponent],
  providers: [provideIonicAngular({ mode: 'md' })],
  bootstrap: [AppComponent],
})
class AppModule {}

platformBrowser().bootstrapModule(AppModule).catch(console.error);
