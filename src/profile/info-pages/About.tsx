import { Text } from 'react-native';
import { i18n } from '@/core/i18n';
import { pageText, TextPage } from './TextPage';

const texts = {
  en: {
    heading: 'About Tovanik',
    paragraphs: [
      'Tovanik is where riders, trainers and horse experts work together. Book a training, ride it live over video wherever you are, and follow your progress from one session to the next.',
      'Riders progress faster, since the right help is always within reach. Trainers and experts get more out of their working day. And everybody, the horse included, spends less time on the road.',
      'Our mission is healthier horses, healthier people and a healthier environment, through smarter training.',
    ],
  },
  sv: {
    heading: 'Om Tovanik',
    paragraphs: [
      'I Tovanik samarbetar ryttare, tränare och hästexperter. Boka en träning, rid den live via video var du än är och följ din utveckling från pass till pass.',
      'Ryttare utvecklas snabbare när rätt hjälp alltid finns nära. Tränare och experter får ut mer av sin arbetsdag. Och alla, även hästen, tillbringar mindre tid på vägarna.',
      'Vi vill bidra till friskare hästar, friskare människor och en bättre miljö genom smartare träning.',
    ],
  },
};

export default function About() {
  const { heading, paragraphs } = texts[i18n.locale];
  return (
    <TextPage heading={heading}>
      {paragraphs.map((paragraph) => (
        <Text key={paragraph} style={pageText}>
          {paragraph}
        </Text>
      ))}
    </TextPage>
  );
}
