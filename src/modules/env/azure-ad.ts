/*
 * Holds the sign-in settings of three stages as plain records that share one discovery address.
 * Within each record clientId and resource carry the same id, while clientId2 has its own. Only
 * the production record maps app ids to a directory; in the other two the map is empty, so a
 * lookup by app id finds nothing.
 */
import { AzureAd } from './model';

const discoveryDocumentV1 = 'https://login.microsoftonline.com/common/.well-known/openid-configuration';

/** Ids are set per installation. */
export const aadDev: AzureAd = {
  clientId: '00000000-0000-0000-0000-0000000000d1',
  tenantId: 'common',
  resource: '00000000-0000-0000-0000-0000000000d1',
  discoveryDocumentV1,
  clientId2: '00000000-0000-0000-0000-0000000000d2',
  tenantMappings: {},
};

export const aadStag: AzureAd = {
  clientId: '00000000-0000-0000-0000-0000000000b1',
  tenantId: 'common',
  resource: '00000000-0000-0000-0000-0000000000b1',
  discoveryDocumentV1,
  clientId2: '00000000-0000-0000-0000-0000000000b2',
  tenantMappings: {},
};

export const aadProd: AzureAd = {
  clientId: '00000000-0000-0000-0000-0000000000a1',
  tenantId: 'common',
  resource: '00000000-0000-0000-0000-0000000000a1',
  discoveryDocumentV1,
  clientId2: '00000000-0000-0000-0000-0000000000a2',
  tenantMappings: {
    'com.ostwind.lumraapp.prod': 'ostwind.example',
    'com.seeblick.lumraapp.prod': 'seeblick.example',
    'com.quorvit.lumraapp': 'quorvit.example',
    'com.halvent.lumraapp.dev': 'seeblick.example',
  },
};
