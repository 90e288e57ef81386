import type { PaymentAccount } from '../../database/payments/records';
import type { Language } from '../../database/people/records';

const en = {
  testMark: 'TEST MODE · This page stands in for the payment provider',
  title: 'Your payment account',
  individual: 'Business type: individual',
  company: 'Business type: company',
  missing: 'The real page asks who you are and who owns the business. This one asks for nothing.',
  verified: 'Your details are complete.',
  complete: 'Complete with test data',
  later: 'Finish later',
  expire: 'Let the link expire',
  success: 'You can go back to the app',
  expired: 'This link has expired',
  back: 'Return to Tovanik',
};

const sv: typeof en = {
  testMark: 'TESTLÄGE · Sidan ersätter betalningsleverantören',
  title: 'Ditt betalkonto',
  individual: 'Företagsform: enskild firma',
  company: 'Företagsform: bolag',
  missing: 'Den riktiga sidan frågar vem du är och vem som äger företaget. Den här frågar ingenting.',
  verified: 'Dina uppgifter är kompletta.',
  complete: 'Slutför med testuppgifter',
  later: 'Fortsätt senare',
  expire: 'Låt länken gå ut',
  success: 'Du kan gå tillbaka till appen',
  expired: 'Länken har gått ut',
  back: 'Tillbaka till Tovanik',
};

const words = { en, sv };

const look = `body{margin:0 auto;max-width:420px;padding:20px;font:16px/1.5 system-ui,sans-serif;color:#242d30}
h1{font-size:24px;line-height:1.3}
mark{display:block;padding:10px 12px;border-radius:10px;background:#ffe9a8;color:#5c4400;font-size:13px;font-weight:600;text-align:center}
button,a{display:block;box-sizing:border-box;width:100%;margin-top:12px;padding:12px;border:0;border-radius:24px;background:#edf7f6;color:#00795a;font:inherit;font-weight:600;text-align:center;text-decoration:none;cursor:pointer}
button:first-child,a{background:#00795a;color:#fff}`;

const page = (language: Language, title: string, content: string) =>
  `<!doctype html><html lang="${language}"><meta charset="utf-8"><meta name="viewport" content="width=device-width">` +
  `<title>${title}</title><style>${look}</style><mark>${words[language].testMark}</mark><h1>${title}</h1>${content}</html>`;

export function detailsPage({ businessType, isVerified }: PaymentAccount, language: Language): string {
  const say = words[language];
  const button = (choice: string, text: string) => `<button name="choice" value="${choice}">${text}</button>`;
  const choices = isVerified
    ? button('later', say.back)
    : button('complete', say.complete) + button('later', say.later);
  return page(
    language,
    say.title,
    `<p><strong>${say[businessType]}</strong></p><p>${isVerified ? say.verified : say.missing}</p>` +
      `<form method="post">${choices}${button('expire', say.expire)}</form>`,
  );
}

/** The tab that opened this one takes the link and says so. Without such a tab, the button opens the app anew. */
const handBack = (link: string) =>
  `<script>const tabs=new BroadcastChannel('returning-links');tabs.onmessage=()=>close();tabs.postMessage({url:'${link}'})</script>`;

export function returnPage(outcome: 'success' | 'expired', webApp: string, language: Language): string {
  const link = `tovanik://mypayments/connect/${outcome}`;
  const address = webApp ? `${webApp}/#link=${encodeURIComponent(link)}` : link;
  const say = words[language];
  return page(language, say[outcome], `<a href="${address}">${say.back}</a>${webApp && handBack(link)}`);
}
