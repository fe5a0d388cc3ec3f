export * from './anzeige-bild';
export * from './bild-vorschau.component';
export * from './bild-vorschau.module';
