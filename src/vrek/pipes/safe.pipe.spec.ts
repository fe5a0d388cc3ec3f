/*
 * Binds one text to four places of a host component at once and reads from the rendered page what
 * the pipes let through. The first test looks at the two paragraphs, the table of addresses at the
 * picture and the frame.
 */
import { Component, input } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { PipesModule } from './pipes.module';

@Component({
  imports: [PipesModule],
  template: `
    <p [innerHTML]="value() | safe: 'html'"></p>
    <p [innerHTML]="value() | safeHtml"></p>
    <img alt="" [src]="value() | safe: 'url'" />
    <iframe title="" [src]="value() | safe: 'resourceUrl'"></iframe>
  `,
})
class HostComponent {
  readonly value = input('');
}

describe('safe and safeHtml', () => {
  function show(value: string): HTMLElement {
    const fixture = TestBed.createComponent(HostComponent);
    fixture.componentRef.setInput('value', value);
    fixture.detectChanges();
    return fixture.nativeElement;
  }

  it('keep formatting and drop what could run', () => {
    // In development mode Angular's sanitizer warns on the console when it changes markup.
    vi.spyOn(console, 'warn').mockReturnValue();
    const page = show('<b onclick="x()">Tor 3</b><script>x()</script><a href="javascript:x()">hier</a>');
    for (const text of page.querySelectorAll('p')) {
      expect(text.innerHTML).toBe('<b>Tor 3</b><a href="unsafe:javascript:x()">hier</a>');
    }
  });

  // An address is judged by what it resolves to: /assets/bild.png gets the page's own protocol and
  // host, and data:image/png has a path that starts with image/, unlike data:text/html.
  it.each([
    ['https://example.org/bild.png', true],
    ['/assets/bild.png', true],
    ['data:image/png;base64,AAAA', true],
    ['blob:http://localhost/1', true],
    ['http://example.org/bild.png', false],
    ['//example.org\\@evil', false],
    [' java\tscript:alert(1)', false],
    ['data:text/html,<script>alert(1)</script>', false],
    ['', false],
  ])('let the address %s pass: %s', (address, passes) => {
    const page = show(address);
    // A refused address leaves an empty src, not a missing one.
    const expected = passes ? address : '';
    expect(page.querySelector('img')?.getAttribute('src')).toBe(expected);
    expect(page.querySelector('iframe')?.getAttribute('src')).toBe(expected);
  });
});
