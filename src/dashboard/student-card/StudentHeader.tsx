import { StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import type { CrmStudent } from '@/core/api';
import { t } from '@/core/i18n';
import { ProfileHeader } from '@/profile/ProfileHeader';
import { dashboardStyles } from '../dashboardStyles';
import { formatFullDate } from '../statisticsTexts';

export const StudentHeader = ({ student }: { student: CrmStudent }) => {
  const { name, photo, headerPhoto, studentStartDate, age } = student;
  return (
    <>
      <ProfileHeader
        isViewMode
        showBackButton
        avatarImageSource={photo ? { uri: photo } : null}
        coverImageSource={headerPhoto ? { uri: headerPhoto } : null}
      />
      <View style={styles.lines}>
        <Text accessibilityRole="header" style={[dashboardStyles.heading, styles.name]}>
          {name}
        </Text>
        {!!studentStartDate && (
          <Text style={text.label}>{`${t('PremiumCRM.STUDENT_SINCE')} ${formatFullDate(studentStartDate)}`}</Text>
        )}
        {!!age && <Text style={text.label}>{`${age} ${t('PremiumCRM.AGE')}`}</Text>}
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  lines: { alignItems: 'center', gap: 2, paddingHorizontal: space.large },
  name: { textAlign: 'center' },
});
