/*
 * Swedish wording for the prompt that sends users to the app store to get the newest version.
 */
import type { AppUpdate as English } from '../en/AppUpdate';
import type { TextsLike } from '../types';

export const AppUpdate: TextsLike<typeof English> = {
  UPDATE_HEADER: 'Ny version tillgänglig',
  UPDATE_MESSAGE: 'Vänligen gå till App Store/Google Play för att uppdatera till den senaste versionen av Tovanik.',
  UPDATE_BUTTON: 'Uppdatera',
};
