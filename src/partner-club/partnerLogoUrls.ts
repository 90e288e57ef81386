import { webAddresses } from '@/core/settings';

export type Partner = keyof typeof webAddresses.clubPartners;

const logoOf = (partner: Partner) => `${webAddresses.assets}/assets/img/partners/${partner}.png`;

export const partnerLogoUrls: Record<Partner, string> = {
  hovtrygg: logoOf('hovtrygg'),
  sadelkammarn: logoOf('sadelkammarn'),
  foderlotsen: logoOf('foderlotsen'),
  tackesmeden: logoOf('tackesmeden'),
  ridglad: logoOf('ridglad'),
  havreboden: logoOf('havreboden'),
  stallkompisen: logoOf('stallkompisen'),
  benskyddet: logoOf('benskyddet'),
  manegen: logoOf('manegen'),
};
