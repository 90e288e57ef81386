import { mdiChevronRight } from '@mdi/js';
import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { space, text } from '@/components/design';
import {
  ColorfulSvg,
  calendarIcon,
  countryIcon,
  emailIcon,
  Icon,
  mapIcon,
  nameIcon,
  phoneIcon,
  pinIcon,
  wifiIcon,
  zipCodeIcon,
} from '@/components/icons';
import { Card } from '@/components/layout/Card';
import { LoadingScreen } from '@/components/screen-states';
import type { UserProfile } from '@/core/api';
import { i18n, t } from '@/core/i18n';
import { getTranslatedCountryByOriginalName, swedenCountryTranslations } from '@/core/settings';
import { colors } from '@/core/theme';
import { NavigationService } from '@/navigator/NavigationService';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { useAppSelector } from '@/state/hooks';
import { getFullProfile } from '@/state/profile';
import { ChatRoomButton } from '../ChatRoomButton';
import { ProfileError, useProfileError } from '../ProfileError';
import { ProfileHeader } from '../ProfileHeader';
import { ProfileRow } from '../ProfileRow';
import { ProfileScrollView } from '../ProfileScrollView';
import { MenuItem, MenuSection, ScreenLinkItem } from '../settings/MenuItem';
import { Settings } from '../settings/Settings';
import { menuLook, PaymentsItem, SavedVideosItem } from '../settings/sharedItems';
import { trainerProfileStyles } from '../trainerProfileStyles';
import { navigateToCourses } from './navigateToCourses';

export default function RiderProfile() {
  const error = useProfileError();
  const profile = useAppSelector(getFullProfile);
  if (error) return <ProfileError text={error} showHeader />;
  if (!profile) return <LoadingScreen />;

  const isSwedish = i18n.locale === 'sv';
  return (
    <ProfileScrollView>
      <ProfileHeader
        avatarImageSource={profile.photo ? { uri: profile.photo } : null}
        coverImageSource={profile.headerPhoto ? { uri: profile.headerPhoto } : null}
        showBackButton
        onEditProfile={() => NavigationService.navigate('EditRiderProfile')}
      />
      <ChatRoomButton style={trainerProfileStyles.chatRoomBtn} />
      <View style={trainerProfileStyles.cards}>
        {isSwedish && <ClubCard />}
        <PersonalData profile={profile} />
        <Text style={styles.note}>{t('Profile.RIDER_INFORMATION_MESSAGE')}</Text>
        <MenuSection style={menuLook.apart}>
          <PaymentsItem />
          <ScreenLinkItem
            title={t('Profile.CHANGE_INTERESTS')}
            IconSvgComponent={ColorfulSvg.TrottingHorse}
            screen="ChangeRiderInterests"
          />
          <SavedVideosItem />
          {isSwedish && (
            <MenuItem
              title={t('Profile.DIGITAL_COURSES')}
              IconSvgComponent={ColorfulSvg.Play}
              onPress={navigateToCourses}
            />
          )}
        </MenuSection>
        <MenuSection style={menuLook.apart}>
          <ScreenLinkItem
            title={t('Streaming.STREAMING_QUALITY_HEADER')}
            iconSource={wifiIcon}
            screen="StreamingQuality"
          />
          <ScreenLinkItem title={t('Recording.LIST_TITLE')} IconSvgComponent={ColorfulSvg.Cinema} screen="Recordings" />
        </MenuSection>
        <Settings />
      </View>
    </ProfileScrollView>
  );
}

const ClubCard = () => (
  <Card>
    <Touchable onPress={NavigationShortcuts.feed.tovanikClubPartners} style={[trainerProfileStyles.item, styles.club]}>
      <ColorfulSvg.Discount width={20} height={20} fill={colors.deepGreen} />
      <Text style={[trainerProfileStyles.itemCaptionText, styles.clubTitle]}>{t('TovanikClub.SMALL_TITLE')}</Text>
      <Icon path={mdiChevronRight} color={colors.lightgray} />
    </Touchable>
  </Card>
);

const PersonalData = ({ profile }: { profile: UserProfile }) => {
  const countries = useAppSelector(({ shared }) => shared.countries);
  const country = getTranslatedCountryByOriginalName(countries, profile.country);
  const birthday = profile.dateOfBirth && dayjs(profile.dateOfBirth).format('DD MMMM YYYY');
  return (
    <Card>
      <ProfileRow icon={nameIcon} caption={t('Profile.NAME')} value={profile.name} />
      <ProfileRow icon={countryIcon} caption={t('General.COUNTRY')} value={country} />
      {profile.country === swedenCountryTranslations.originalName && (
        <ProfileRow icon={mapIcon} caption={t('General.DISTRICT')} value={profile.district} />
      )}
      <ProfileRow icon={pinIcon} caption={t('General.CITY')} value={profile.city} />
      <ProfileRow icon={emailIcon} caption={t('Profile.EMAIL')} value={profile.email} />
      <ProfileRow icon={calendarIcon} caption={t('Profile.BIRTHDAY')} value={birthday} />
      <ProfileRow icon={phoneIcon} caption={t('Profile.PHONE')} value={profile.phone} />
      <ProfileRow icon={pinIcon} caption={t('Profile.ADDRESS')} value={profile.address} />
      <ProfileRow icon={zipCodeIcon} caption={t('Profile.ZIP_CODE')} value={profile.zipCode} />
    </Card>
  );
};

const styles = StyleSheet.create({
  note: { ...text.caption, marginTop: space.small, paddingHorizontal: '5%', color: colors.steelGray },
  club: { gap: 10, borderBottomWidth: 0 },
  clubTitle: { flex: 1 },
});
