import type { ScreenProps } from '@/navigator/routeParams';
import { Transactions } from '@/transactions/Transactions';

export default function SelectedUserTransactions({ route }: ScreenProps<'SelectedUserTransactions'>) {
  return <Transactions rider={route.params.rider} />;
}
