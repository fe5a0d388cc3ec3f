/*
 * Checks the markup that ends up in the page, after both the Markdown renderer and Angular's
 * sanitiser: kept line breaks, links that open outside, and scripts and handlers taken out.
 */
import { TestBed } from '@angular/core/testing';
import { MarkdownComponent } from './markdown.component';

describe('MarkdownComponent', () => {
  async function show(text: string): Promise<HTMLElement> {
    const fixture = TestBed.createComponent(MarkdownComponent);
    fixture.componentRef.setInput('text', text);
    // The renderer is loaded after a frame and a timeout, and until then a `p` stands there. The
    // `div` therefore marks the end of the wait.
    await expect
      .poll(() => {
        fixture.detectChanges();
        return fixture.nativeElement.querySelector('div');
      })
      .not.toBeNull();
    return fixture.nativeElement.querySelector('div');
  }

  it.each([
    ['Der Weg muss\n**4 Meter** frei sein', '<p>Der Weg muss<br><strong>4 Meter</strong> frei sein</p>'],
    ['[Plan](https://example.org)', '<p><a target="_blank" href="https://example.org">Plan</a></p>'],
    ['<img src="x.png" onerror="x()"><script>x()</script>', '<p><img src="x.png"></p>'],
    ['[hier](javascript:x())', '<p><a target="_blank" href="unsafe:javascript:x()">hier</a></p>'],
  ])('shows %s', async (text, markup) => {
    // Angular warns on the console when it sanitises something.
    vi.spyOn(console, 'warn').mockReturnValue();
    expect((await show(text)).innerHTML.trim()).toBe(markup);
  });
});
