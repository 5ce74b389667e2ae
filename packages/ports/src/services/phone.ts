import { CustomerError } from '../failures/errors';
export interface Position {
  latitude: number;
  longitude: number;
}

export interface Locations {
  /** Fails when the phone gives no position. */
  getCurrentPosition(): Promise<Position>;
}

export interface MapPlace extends Position {
  id: string;
  name: string;
}

export interface PlacesMapProps {
  /** All of them are in view when the map opens. */
  places: MapPlace[];
  /** Its pin stands out, in the middle of the map. */
  chosenId?: string;
  userPosition?: Position;
  onPress(id: string): void;
}

export interface LocationPermission {
  isEnabled(): Promise<boolean>;
  /** Asks without waiting for the answer. */
  enableLocation(): void;
}

export interface NotificationPermission {
  isEnabled(): Promise<boolean>;
  /** Asks without waiting for the answer. */
  enableNotification(): void;
}

/** Whether the app may use the camera, or the photo library. */
export interface PhotoPermission {
  hasPermission(): Promise<boolean>;
  getPermission(): Promise<void>;
}

export interface Photo {
  /** The image without a data prefix. */
  base64: string;
  filename: string;
  /** In bytes. */
  size: number;
}

export interface Camera {
  takePhoto(): Promise<Photo>;
}

export interface CameraFactory {
  getCamera(): Camera;
}

export interface Gallery {
  pickPhoto(): Promise<Photo>;
}

export class CameraException extends CustomerError {
  override name = 'CameraException';

  constructor() {
    super('Erro ao utilizar camera');
  }
}
