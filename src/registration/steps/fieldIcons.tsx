import { companyIcon, organizationIcon, phoneIcon, pinIcon, zipCodeIcon } from '@/components/icons/pictures';
import { CachedImage } from '@/platform/cached-image';

/** Made once, so that a field that holds one needn't be drawn anew. */
export const fieldIcons = {
  phone: <CachedImage source={phoneIcon} />,
  city: <CachedImage source={pinIcon} />,
  zipCode: <CachedImage source={zipCodeIcon} />,
  company: <CachedImage source={companyIcon} />,
  organization: <CachedImage source={organizationIcon} />,
};
