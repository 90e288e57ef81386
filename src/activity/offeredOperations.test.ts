import type { ActivityStatus, ActivityType } from '@/core/api';
import { settings } from '@/core/settings';
import { riderOperations, trainerOperations } from './offeredOperations';

const faceToFace = 'traditional_training';
const proposal = { isReversedBooking: true };
const invoiced = { hasInvoice: true };
const plain = { trainerId: 'erik', isReversedBooking: false, hasInvoice: false, canObtainAudioFeedback: false };

type Case = [ActivityType, ActivityStatus, object, string[]];

it.each<Case>([
  ['training', 'pending', proposal, ['decline', 'accept']],
  ['training', 'pending', {}, ['cancel']],
  ['training', 'accepted', proposal, ['cancel', 'start']],
  [faceToFace, 'accepted', {}, ['cancel']],
  [faceToFace, 'declined', {}, ['remove']],
  [faceToFace, 'declined', invoiced, []],
  ['training', 'cancelled', {}, []],
  ['training', 'finished', {}, []],
  ['feedback', 'accepted', {}, []],
  ['feedback', 'declined', {}, ['remove']],
])('offers the rider for %s, %s, %j: %j', (type, status, more, expected) => {
  expect(riderOperations({ ...plain, type, status, ...more })).toEqual(expected);
});

it.each<Case>([
  ['training', 'pending', {}, ['decline']],
  ['training', 'pending', proposal, ['cancel']],
  ['training', 'accepted', {}, ['createInvoice', 'decline']],
  ['training', 'accepted', { trainerId: settings.insuranceTrainerId }, ['decline']],
  [faceToFace, 'finished', { ...proposal, ...invoiced }, ['cancel']],
  [faceToFace, 'cancelled', {}, ['createInvoice', 'remove']],
  [faceToFace, 'declined', invoiced, []],
  ['feedback', 'accepted', { canObtainAudioFeedback: true }, ['giveFeedback']],
  ['feedback', 'declined', {}, ['remove']],
  ['feedback', 'cancelled', invoiced, ['invoiceAndFeedback']],
])('offers the trainer for %s, %s, %j: %j', (type, status, more, expected) => {
  expect(trainerOperations({ ...plain, type, status, ...more })).toEqual(expected);
});
