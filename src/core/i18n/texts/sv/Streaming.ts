/*
 * Swedish texts for a connection test that grades video and audio by bit rate and packet loss.
 */
import type { Streaming as English } from '../en/Streaming';
import type { TextsLike } from '../types';

/**
 * The limits here are display text only. Going by them, video at 1200 kbps with 2% loss is
 * "Medel", because the loss is not below 0,5%. The upper grades need both limits met ("och"),
 * while one bad figure is enough for "Dålig" ("eller").
 */
export const Streaming: TextsLike<typeof English> = {
  STREAMING_QUALITY_HEADER: 'Kvalitetstest',
  VIDEO_QUALITY_LABEL: 'Videokvalitet:',
  EXCELENT_VIDEO_QUALITY: 'Utmärkt (> 1000kbps och < 0,5%)',
  ACCEPTABLE_VIDEO_QUALITY: 'Medel (> 350kbps och < 3%)',
  BAD_VIDEO_QUALITY: 'Dålig (< 350kbps eller > 3%)',
  VIDEO_BIT_RATE_LABEL: 'Bithastighet för video:',
  VIDEO_PACKEGE_LOST_LABEL: 'Förlorade videopaket:',
  AUDIO_QUALITY_LABEL: 'Ljudkvalitet:',
  EXCELENT_AUDIO_QUALITY: 'Utmärkt (> 30kbps och < 0,5%)',
  ACCEPTABLE_AUDIO_QUALITY: 'Medel (> 25kbps och < 3%)',
  BAD_AUDIO_QUALITY: 'Dålig (< 25kbps eller > 3%)',
  AUDIO_BIT_RATE_LABEL: 'Genomsnittlig bithastighet för ljud:',
  AUDIO_PACKEGE_LOST_LABEL: 'Förlorade ljudpaket:',
  QUALITY_TESTER_DESCRIPTION:
    'Vi testar din anslutning till våra servrar. Testet kan ta upp till 1 (en) minut. Observera att din mikrofon tar upp ljud för att testa anslutningen.',
  EXCELENT_QUALITY: 'Utmärkt',
  ACCEPTABLE_QUALITY: 'Medel',
  BAD_QUALITY: 'Dålig',
  TEST_AFTER_ERROR_IS_FINISHED: 'Tack! Anslutningstestet är klart. Nu kan vi felsöka ditt problem.',
};
