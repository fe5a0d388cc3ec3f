// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { AzureAdMandantOptions } from '../model/azureAdMandantOptions';
import type { ConstantTypeInfo } from '../model/constantTypeInfo';
import type { CustomUrlMandantOptions } from '../model/customUrlMandantOptions';
import type { MandantConfigUpdatedNotification } from '../model/mandantConfigUpdatedNotification';
import type { MandantStammOptions } from '../model/mandantStammOptions';
import type { NotificationMessageTypeInfo } from '../model/notificationMessageTypeInfo';
import { BASE_PATH } from '../variables';

/**
 * Fetches sample options, type lists and constants for tenants. The calls take no parameters of
 * their own, so answers differ only by path and by the caller's arguments.
 */
@Injectable({ providedIn: 'root' })
export class MandantenTemplatesService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  /**
   * Gives a template of the options and not the stored values of a tenant; those are read through
   * the configuration calls of MandantVerwaltungService.
   */
  getAzureAdMandantOptions<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<AzureAdMandantOptions, O> {
    return this.request('getAzureAdMandantOptions', 'GET', '/api/mandanten/templates/config/azuread', {}, call);
  }

  /**
   * The method name and the answer type order their words differently, so search for both when
   * following a use.
   */
  getMandantCustomUrlOptions<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<CustomUrlMandantOptions, O> {
    return this.request('getMandantCustomUrlOptions', 'GET', '/api/mandanten/templates/config/customurl', {}, call);
  }

  getMandantNotificationTypes<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<NotificationMessageTypeInfo[], O> {
    // The mark '[]' goes with answers declared as arrays, here and for the constants at the end of
    // the class.
    return this.request(
      'getMandantNotificationTypes',
      'GET',
      '/api/mandanten/templates/notificationtypes',
      { mark: '[]' },
      call,
    );
  }

  /**
   * The path ends in mandantstamm, whereas the config key for these options is 'stamm'; the two
   * are not interchangeable.
   */
  getMandantStammOptions<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<MandantStammOptions, O> {
    return this.request('getMandantStammOptions', 'GET', '/api/mandanten/templates/config/mandantstamm', {}, call);
  }

  /**
   * Gives unknown and carries no array mark, so a caller must not count on a list before checking.
   */
  getMandantenConfigTypes<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request('getMandantenConfigTypes', 'GET', '/api/mandanten/templates/configtypes', {}, call);
  }

  /**
   * A sample of the message about changed settings. Fetching it neither changes a setting nor
   * sends a notification.
   */
  getMandantenConfigUpdatedNotification<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<MandantConfigUpdatedNotification, O> {
    return this.request(
      'getMandantenConfigUpdatedNotification',
      'GET',
      '/api/mandanten/templates/notifications/madantconfigupdated',
      {},
      call,
    );
  }

  /**
   * Declared as a list of ConstantTypeInfo. The type is a promise to the compiler only, with no
   * check of the entries here.
   */
  getMandantenConstants<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<ConstantTypeInfo[], O> {
    return this.request('getMandantenConstants', 'GET', '/api/mandanten/templates/constants', { mark: '[]' }, call);
  }
}
