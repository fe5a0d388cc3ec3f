import { Component, computed, input, signal, ViewEncapsulation } from '@angular/core';

/**
 * Shows a text of the staff with its Markdown; line breaks count. Angular's sanitiser takes out whatever could run.
 * Until the renderer is there, or if it cannot be loaded, the plain text stands in its place.
 */
@Component({
  selector: 'app-markdown',
  encapsulation: ViewEncapsulation.None,
  template: `
    @if (markup(); as markup) {
      <div class="text" [innerHTML]="markup"></div>
    } @else {
      <p class="text">{{ text() }}</p>
    }
  `,
  styleUrl: './markdown.component.scss',
})
export class MarkdownComponent {
  readonly text = input<string | null>();

  private readonly marked = signal<typeof import('marked') | null>(null);
  protected readonly markup = computed(() =>
    this.marked()
      ?.parse(this.text() ?? '', { async: false, breaks: true })
      // Links open outside: inside they would replace the app.
      .replaceAll('<a ', '<a target="_blank" '),
  );

  constructor() {
    // After the screen has been painted: on the event's home its heading would wait for the renderer.
    requestAnimationFrame(() =>
      setTimeout(() =>
        import('marked').then(
          (marked) => this.marked.set(marked),
          () => console.warn('Markdown could not be loaded'),
        ),
      ),
    );
  }
}
