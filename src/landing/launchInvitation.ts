import { links } from '@/platform/links';

const INVITATION_LINK = /^tovanik:\/\/register\?token=(\S+)$/;

let isOver = false;

/** Of the link that started the app: for whoever comes first to the signed-out screen. */
export const takeInvitation = async () => {
  if (isOver) return undefined;
  isOver = true;
  return INVITATION_LINK.exec((await links.initialUrl()) ?? '')?.[1];
};

/** Who was signed in at the start is not invited, nor is who comes after them. */
export const forgetInvitation = () => {
  isOver = true;
};
