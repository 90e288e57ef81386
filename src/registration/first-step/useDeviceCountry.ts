/*
 * Asks the phone for its country code, looks it up among the given countries and hands the match
 * to the caller. A failed read, an empty code and an unlisted code are logged and end without a
 * call to onFound.
 */
import { useEffect, useEffectEvent } from 'react';
import type { Country } from '@/core/api';
import { createLogger, errorMessage, logUnhandled } from '@/core/log';
import { device } from '@/platform/device';

const TAG = 'Registration';
const logger = createLogger(TAG);

const readCountryCode = async () => {
  try {
    return await device.countryCode();
  } catch (error) {
    logger.error('Error getting the device country code', { message: errorMessage(error) });
    return null;
  }
};

const findDeviceCountry = async (countries: readonly Country[]) => {
  const simCardCountry = await readCountryCode();
  if (!simCardCountry) {
    logger.error('Device country is empty');
    return undefined;
  }
  // Only the phone's code is raised to upper case: 'se' finds a listed 'SE'.
  const country = countries.find(({ code }) => code === simCardCountry.toUpperCase());
  if (!country) {
    logger.error('Device country detected but failed to find associated object', { simCardCountry });
  }
  return country;
};

/** Looks when the screen is shown, or as soon as there are countries to look among. */
export const useDeviceCountry = (countries: readonly Country[], onFound: (country: Country) => void) => {
  // Calls the newest onFound without being a dependency, so a callback made anew at each render
  // starts no second look.
  const report = useEffectEvent(onFound);
  useEffect(() => {
    if (countries.length === 0) return undefined;
    // Cleared when the screen goes or the list changes, so a late answer is dropped.
    let isShown = true;
    const look = async () => {
      const country = await findDeviceCountry(countries);
      if (country && isShown) report(country);
    };
    look().catch(logUnhandled(TAG));
    return () => {
      isShown = false;
    };
  }, [countries]);
};
