import { CardButtons } from './cards/CardButtons';

export const RequestButtons = ({ onAccept, onDecline }: { onAccept(): void; onDecline(): void }) => (
  <CardButtons
    buttons={[
      { text: 'Activity.REFUSE', onPress: onDecline },
      { text: 'Activity.ACCEPT', isPrimary: true, onPress: onAccept },
    ]}
  />
);
