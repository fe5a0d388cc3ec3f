/*
 * Reduces a text to the markup that Angular's HTML sanitizer lets through; null and undefined are
 * treated as an empty text.
 */
import { Pipe, PipeTransform, SecurityContext, inject } from '@angular/core';
import { DomSanitizer } from '@angular/platform-browser';

/** Markup without whatever in it could run. */
@Pipe({ name: 'safeHtml' })
export class SafeHtmlPipe implements PipeTransform {
  private readonly sanitizer = inject(DomSanitizer);

  transform(value: string | null | undefined): string | null {
    return this.sanitizer.sanitize(SecurityContext.HTML, value ?? '');
  }
}
