import { useAppSelector } from '@/state/hooks';
import { getProfileLoaded } from '@/state/profile';
import { Trainer } from '@/trainers/Trainer';

export default function TrainerProfile() {
  return useAppSelector(getProfileLoaded) ? <Trainer /> : null;
}
