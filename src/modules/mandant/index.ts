export { IsMandantAusgewaehltGuard } from './mandant-ausgewaehlt-guard';
export { MandantModule } from './mandant.module';
