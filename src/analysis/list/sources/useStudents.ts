import { useCallback, useEffect, useRef, useState } from 'react';
import { type FoundUser, getTrainerMarnfeldAnalyticsStudents } from '@/core/api';
import { logError } from '@/core/log';
import { AnalyticsProgressDataSource } from '../../AnalyticsProgressDataSource';

/** Those with whom the trainer has shared an analysis. A failed load leaves the list as it was. */
export const useStudents = () => {
  const [students, setStudents] = useState<FoundUser[]>();
  const [isLoading, setLoading] = useState(true);
  const fetchCount = useRef(0);

  const fetchData = useCallback(async () => {
    const own = ++fetchCount.current;
    setLoading(true);
    try {
      const answer = await getTrainerMarnfeldAnalyticsStudents();
      if (own === fetchCount.current) setStudents(answer.students);
    } catch (error) {
      logError('MyStudents', 'Error loading students', error);
    }
    if (own === fetchCount.current) setLoading(false);
  }, []);

  useEffect(() => {
    void fetchData();
    return AnalyticsProgressDataSource.follow(fetchData);
  }, [fetchData]);

  return { students, isLoading, fetchData };
};
