/** `npm run icons`: draws what the phones show of the app (icon, splash screen, push message) from the app's own mark. */
import { readFileSync, writeFileSync } from 'node:fs';
import sharp from 'sharp';

const logo = readFileSync('src/assets/mandanten/default/images/logo.svg', 'utf8');
const mark = logo.match(/ d="([^"]+)"/)![1];
const width = logo.match(/stroke-width="([^"]+)"/)![1];
/** Stands in colors.xml and LaunchScreen.storyboard as well. */
const ground = '#37474f';

const android = 'android/app/src/main/res';
const ios = 'ios/App/App/Assets.xcassets';

const draw = (size: number, background = '') =>
  sharp(
    Buffer.from(
      `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64" width="${size}" height="${size}">${background}<path d="${mark}" fill="none" stroke="#fff" stroke-width="${width}" stroke-linecap="round"/></svg>`,
    ),
  );

/** The mark in the middle of a square with so much room on each side: less than none cuts off the logo's own. */
function vector(file: string, size: number, room: number): void {
  const side = 64 + 2 * room;
  writeFileSync(
    `${android}/drawable/${file}.xml`,
    `<?xml version="1.0" encoding="utf-8"?>
<!-- Written by "npm run icons". -->
<vector xmlns:android="http://schemas.android.com/apk/res/android"
    android:width="${size}dp"
    android:height="${size}dp"
    android:viewportWidth="${side}"
    android:viewportHeight="${side}">
    <group android:translateX="${room}" android:translateY="${room}">
        <path
            android:pathData="${mark}"
            android:strokeColor="#ffffff"
            android:strokeWidth="${width}"
            android:strokeLineCap="round" />
    </group>
</vector>
`,
  );
}

// Android cuts a third off an icon's layer and off the splash screen's picture.
vector('ic_launcher_foreground', 108, 16);
vector('ic_push', 24, -12);

const tile = `<rect width="64" height="64" rx="14" fill="${ground}"/>`;
for (const [density, scale] of Object.entries({ mdpi: 1, hdpi: 1.5, xhdpi: 2, xxhdpi: 3, xxxhdpi: 4 })) {
  await draw(48 * scale, tile).toFile(`${android}/mipmap-${density}/ic_launcher.png`);
}
for (const scale of [1, 2, 3]) {
  await draw(192 * scale).toFile(`${ios}/Splash.imageset/splash@${scale}x.png`);
}
// The store refuses an icon that could be seen through.
await draw(1024).flatten({ background: ground }).toFile(`${ios}/AppIcon.appiconset/icon.png`);
