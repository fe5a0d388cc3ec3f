/*
 * Holds the mobile settings per stage: each has its own URL scheme, and only the dev record turns
 * autoUpdate off.
 */
import { Mobile } from './model';

export const mobileDev: Mobile = { testModeSimulator: false, autoUpdate: false, customScheme: 'halventlumraappdev' };

export const mobileStag: Mobile = { testModeSimulator: false, autoUpdate: true, customScheme: 'halventlumraappstag' };

export const mobileProd: Mobile = { testModeSimulator: false, autoUpdate: true, customScheme: 'halventlumraapp' };
