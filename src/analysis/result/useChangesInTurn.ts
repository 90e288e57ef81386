import { useState } from 'react';
import { createSerialExecutor } from '@/core/events';

/** Runs each change when those before it are settled: a slow one would otherwise undo the next. */
export const useChangesInTurn = () => useState(createSerialExecutor)[0];
