import { androidId } from '#/platform/device/appInfo';

export type OsDeviceIdentifiers = {
  device_os_vendor_id: string;
  device_os_id_type: 'android_id';
};

export async function fetchOsDeviceIdentifiers(): Promise<OsDeviceIdentifiers | null> {
  try {
    const id = androidId();
    return id ? { device_os_vendor_id: id, device_os_id_type: 'android_id' } : null;
  } catch {
    return null;
  }
}
