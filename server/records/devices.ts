import {type Entry, kind} from '../storage/kind';

/** A device that receives push messages. The record's id is the device's push token. */
export type Device = Entry & {user_id: string; device_type: string; is_disable_push_notifications: boolean};

export const devices = kind<Device>('device', 'user_id');
