/*
 * Bundles the two standalone pipes, so that importing one module brings both.
 */
import { NgModule } from '@angular/core';
import { SafeHtmlPipe } from './safe-html.pipe';
import { SafePipe } from './safe.pipe';

@NgModule({ imports: [SafePipe, SafeHtmlPipe], exports: [SafePipe, SafeHtmlPipe] })
export class PipesModule {}
