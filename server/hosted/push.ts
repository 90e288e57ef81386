/*
 * Keeps a record of each phone in the database and sends notifications to those with an open
 * connection. `connect` finds or makes the record and notes how to reach the phone, `change` edits
 * it, and sending joins the two by device id. Opt-in and tags thus outlast a connection, while
 * `connected` lives only in memory.
 */
import { randomUUID } from 'node:crypto';
import type { Database } from '../database/database';
import type { PushDevice } from '../database/hosted/records';
import type { Role } from '../database/people/records';
import type { PushMessage, PushNotification } from './protocol';

type Send = (message: PushMessage) => void;

export type OutgoingPush = Omit<PushNotification, 'id'>;

/** Delivers to the phones that are connected now; the others miss the notification. */
export class Push {
  private readonly connected = new Map<string, Send>();

  constructor(private readonly database: Database) {}

  connect(deviceId: string, send: Send): PushDevice {
    const { devices } = this.database.records;
    let device = devices.find(({ id }) => id === deviceId);
    if (!device) {
      device = { id: deviceId, optedIn: false, tags: {} };
      devices.push(device);
      this.database.changed();
    }
    this.connected.set(deviceId, send);
    return device;
  }

  disconnect(deviceId: string, send: Send): void {
    // A phone may connect again before its old socket closes. The late close then finds a newer
    // `send` here and must leave it, or the phone would get nothing more.
    if (this.connected.get(deviceId) === send) this.connected.delete(deviceId);
  }

  change(deviceId: string, change: (device: PushDevice) => void): void {
    const device = this.database.records.devices.find(({ id }) => id === deviceId);
    if (!device) return;
    change(device);
    this.database.changed();
  }

  /** To all phones with the tag that allow notifications. Gives the number reached. */
  sendToTag(key: string, value: string, notification: OutgoingPush): number {
    let reached = 0;
    for (const device of this.database.records.devices) {
      const send = this.connected.get(device.id);
      // A phone without the tag has `undefined` there, which equals no value.
      if (!send || !device.optedIn || device.tags[key] !== value) continue;
      send({ notification: { id: randomUUID(), ...notification } });
      reached += 1;
    }
    return reached;
  }

  sendToUser(user: { id: string; type: Role }, notification: OutgoingPush): number {
    return this.sendToTag(user.type === 'Rider' ? 'rider_id' : 'trainer_id', user.id, notification);
  }
}
