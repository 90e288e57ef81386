import { Text } from 'react-native';
import { i18n } from '@/core/i18n';
import { webAddresses } from '@/core/settings';
import { Lnk, pageText, TextPage } from './TextPage';

const texts = {
  en: {
    heading: 'Give us feedback',
    beforeEmail: 'Thank you for telling us what you think! Your feedback helps us make Tovanik better. Write to us at',
    beforeFacebook: 'or send a message to our Facebook page:',
  },
  sv: {
    heading: 'Ge feedback',
    beforeEmail:
      'Tack för att du berättar vad du tycker! Din feedback hjälper oss att göra Tovanik bättre. Skriv till oss på',
    beforeFacebook: 'eller skicka ett meddelande till vår Facebooksida:',
  },
};

const { supportEmail, facebookPage } = webAddresses;

export default function Report() {
  const { heading, beforeEmail, beforeFacebook } = texts[i18n.locale];
  return (
    <TextPage heading={heading}>
      <Text style={pageText}>
        {`${beforeEmail} `}
        <Lnk link={`mailto:${supportEmail}`} text={supportEmail} />
        {` ${beforeFacebook} `}
        <Lnk link={facebookPage} text={facebookPage.replace(/^https?:\/\//, '')} />
      </Text>
    </TextPage>
  );
}
