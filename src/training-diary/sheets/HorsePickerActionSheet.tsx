import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { space, text } from '@/components/design';
import { ActionSheet } from '@/components/dialogs';
import { HorseAvatarImage } from '@/components/images';
import type { Horse } from '@/core/api';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { AddHorsePicture } from './AddHorsePicture';
import { SharedHorseMark } from './SharedHorseMark';

const ResultType = { CANCEL: 'CANCEL', EXISTING_HORSE: 'EXISTING_HORSE', CREATE_HORSE: 'CREATE_HORSE' } as const;

type HorsePickResult =
  | { type: typeof ResultType.EXISTING_HORSE; horse: Horse }
  | { type: typeof ResultType.CANCEL | typeof ResultType.CREATE_HORSE };

type Props = { horses: Horse[]; onResolve(result: HorsePickResult): void };

export const HorsePickerActionSheet = ({ horses, onResolve }: Props) => (
  <ActionSheet title={t('TrainingDiary.SELECT_HORSE')} onCancel={() => onResolve({ type: ResultType.CANCEL })}>
    {horses.map((horse) => (
      <ActionSheetHorseItem
        key={horse.id}
        horse={horse}
        onPress={() => onResolve({ type: ResultType.EXISTING_HORSE, horse })}
      />
    ))}
    <ActionSheetAddHorseItem onPress={() => onResolve({ type: ResultType.CREATE_HORSE })} />
  </ActionSheet>
);

HorsePickerActionSheet.ResultType = ResultType;

const PICTURE = 42;

const ActionSheetHorseItem = ({ horse, onPress }: { horse: Horse; onPress: () => void }) => (
  <Row name={horse.name} onPress={onPress}>
    <HorseAvatarImage photo={horse.photoAltSizes} size={PICTURE} />
    <SharedHorseMark horse={horse} />
  </Row>
);

const ActionSheetAddHorseItem = ({ onPress }: { onPress: () => void }) => (
  <Row name={t('TrainingDiary.ADD_HORSE')} onPress={onPress}>
    <AddHorsePicture size={PICTURE} />
  </Row>
);

const Row = ({ name, onPress, children }: { name: string; onPress: () => void; children: ReactNode }) => (
  <Touchable onPress={onPress} aria-label={name} style={styles.row}>
    <View>{children}</View>
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: PICTURE,
    borderBottomWidth: 1,
    borderBottomColor: colors.lightBlueGray,
  },
  name: { ...text.body, flex: 1, marginHorizontal: space.small, fontSize: font.xNormal, textAlign: 'center' },
});
