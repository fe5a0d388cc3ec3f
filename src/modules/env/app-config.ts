/*
 * Builds one configuration record per stage. A base step derives the socket, theme and download
 * addresses from two hosts and leaves telemetry off. The hosted stages pass that record through a
 * second step, which returns a copy with an instrumentation key and a connection string; the local
 * and workstation records skip it, so their key stays null.
 */
import type { AppConfig } from './model';

/**
 * The server and the file stores of one installation; hosts and keys are set per installation. Without the mark, every
 * build would contain those of all stages.
 */
/* @__NO_SIDE_EFFECTS__ */
function stage(apiUrl: string, fileStorage: string): AppConfig {
  // Paths are appended as they are, so neither host may end in a slash: a host h gives
  // h/api/websocket.
  return {
    apiUrl,
    wsEndpoint: `${apiUrl}/api/websocket`,
    appInsightsInstrumentationKey: null,
    themeUrl: `${fileStorage}/themes`,
    themeType: '2021',
    downloadsBaseUrl: `${fileStorage}/downloads`,
  };
}

/* @__NO_SIDE_EFFECTS__ */
function withTelemetry(config: AppConfig, key: string, region: string, applicationId?: string): AppConfig {
  // Without an application id the spread adds nothing, so the string joins three parts and has no
  // empty entry.
  const parts = [
    `InstrumentationKey=${key}`,
    `IngestionEndpoint=https://${region}.in.applicationinsights.azure.com/`,
    `LiveEndpoint=https://${region}.livediagnostics.monitor.azure.com/`,
    ...(applicationId ? [`ApplicationId=${applicationId}`] : []),
  ];
  return { ...config, appInsightsInstrumentationKey: key, appInsightsConnectionString: parts.join(';') };
}

export const appConfigLocalHost = stage('http://localhost:7000', 'http://localhost:7000');

export const appConfigKwWorkstation = stage('http://workstation.local:7000', 'http://workstation.local:7000');

export const appConfigDev = withTelemetry(
  stage('https://api.dev.lumra.example', 'https://files.dev.lumra.example'),
  '00000000-0000-0000-0000-000000000001',
  'westeurope',
  '00000000-0000-0000-0000-000000000011',
);

export const appConfigStag = withTelemetry(
  stage('https://api.stag.lumra.example', 'https://files.stag.lumra.example'),
  '00000000-0000-0000-0000-000000000002',
  'westeurope',
);

export const appConfigProd = withTelemetry(
  stage('https://api.lumra.example', 'https://files.lumra.example'),
  '00000000-0000-0000-0000-000000000003',
  'westeurope',
  '00000000-0000-0000-0000-000000000013',
);
