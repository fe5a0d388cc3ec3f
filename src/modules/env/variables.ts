/*
 * Declares the token under which the build's environment record is injected.
 */
import { InjectionToken } from '@angular/core';
import { BuildEnvironment } from './model';

export const MY_ENV = new InjectionToken<BuildEnvironment>('MyEnvironment');
