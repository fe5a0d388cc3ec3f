/**
 * The app in WebKit, the engine of every iPhone and iPad. Needs Debian's packages `webkit2gtk-driver` and `xvfb`.
 *
 *     test('…', async ({ webkit }) => { await webkit.tap('Anmelden'); });
 */
import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { existsSync } from 'node:fs';
import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { Builder, By, until, type WebDriver, type WebElement } from 'selenium-webdriver';
import { expect, test as base } from './journey.ts';

const { DriverService } = createRequire(import.meta.url)(
  'selenium-webdriver/remote',
) as typeof import('selenium-webdriver/remote.js');

const [browserProgram, screenProgram] = ['/usr/bin/WebKitWebDriver', '/usr/bin/Xvfb'];
const [width, height] = [390, 844];

export const test = base.extend<{ webkit: WebKit }>({
  webkit: async ({ stage }, use) => {
    test.skip(![browserProgram, screenProgram].every(existsSync), 'needs webkit2gtk-driver and xvfb');
    const settings = await mkdtemp(join(tmpdir(), 'webkit-'));
    await mkdir(join(settings, 'gtk-3.0'));
    await writeFile(join(settings, 'gtk-3.0/settings.ini'), '[Settings]\ngtk-enable-animations=0\n');
    const screen = spawn(
      screenProgram,
      ['-displayfd', '3', '-screen', '0', `${width}x${height}x24`, '-nolisten', 'tcp'],
      { stdio: ['ignore', 'ignore', 'ignore', 'pipe'] },
    );
    const service = new DriverService.Builder(browserProgram)
      .setLoopback(true)
      .setEnvironment({ ...process.env, DISPLAY: await displayOf(screen), XDG_CONFIG_HOME: settings })
      .build();
    try {
      const driver = await new Builder()
        .usingServer(await service.start())
        // A window with its bars could not be as narrow as a phone.
        .withCapabilities({
          browserName: 'MiniBrowser',
          'webkitgtk:browserOptions': { args: ['--automation', '--full-screen'] },
        })
        .build();
      await driver.manage().window().setRect({ x: 0, y: 0, width, height });
      await driver.get(stage.appUrl!);
      await use(new WebKit(driver));
      await driver.quit();
    } finally {
      await service.kill();
      screen.kill();
      await rm(settings, { recursive: true });
    }
  },
});
export { expect };

async function displayOf({ stdio }: ChildProcess): Promise<string> {
  const [number] = (await once(stdio[3]!, 'data')) as [Buffer];
  return `:${`${number}`.trim()}`;
}

/** Runs in the page, also inside the kit's own roots: what is on screen under this name, or the nearest to it. */
function find(name: string, what: string): HTMLElement | undefined {
  const all = (root: ParentNode): HTMLElement[] =>
    [...root.querySelectorAll<HTMLElement>('*')].flatMap((each) => [each, ...all(each.shadowRoot ?? new Document())]);
  return all(document)
    .filter((each) => each.matches(what) && each.checkVisibility({ visibilityProperty: true }))
    .map((each) => ({
      each,
      label: each.ariaLabel ?? ((each as HTMLInputElement).labels?.[0] ?? each).innerText ?? '',
    }))
    .filter(({ label }) => label.includes(name))
    .sort((a, b) => a.label.length - b.label.length)[0]?.each;
}

export class WebKit {
  private readonly driver: WebDriver;

  constructor(driver: WebDriver) {
    this.driver = driver;
  }

  async tap(name: string, timeout?: number): Promise<void> {
    await this.at(name, 'button, ion-button, ion-tab-button, ion-segment-button', (e) => e.click(), timeout);
  }

  /** Opens the menu until the entry takes the tap: a page that arrives meanwhile closes it again. */
  async menue(entry: string): Promise<void> {
    await expect(async () => {
      await this.tap('Menü', 2000).catch(() => undefined);
      await this.tap(entry, 2000);
    }).toPass({ timeout: 30_000 });
  }

  async type(field: string, text: string): Promise<void> {
    await this.at(field, 'input, textarea', (element) => element.sendKeys(text));
  }

  async see(text: string): Promise<void> {
    await this.at(text, '*', async () => undefined);
  }

  /** Taps what asks for a file and gives this one. The browser's own dialog would count as cancelled. */
  async choose(file: string, button: string): Promise<void> {
    await this.run(() => void (HTMLInputElement.prototype.click = () => undefined));
    await this.tap(button);
    await this.driver.wait(until.elementLocated(By.css('input[type=file]')), 30_000).sendKeys(file);
  }

  run<T>(script: () => T): Promise<T> {
    return this.driver.executeScript(script);
  }

  private async at(
    name: string,
    what: string,
    act: (element: WebElement) => Promise<unknown>,
    timeout = 30_000,
  ): Promise<void> {
    await expect(async () => {
      const element = await this.driver.executeScript<WebElement | null>(find, name, what);
      expect(element, name).toBeTruthy();
      await act(element!);
    }).toPass({ timeout });
  }
}
