import { type BarcodeType, CameraView as ExpoCamera } from 'expo-camera';
import { useImperativeHandle, useRef } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { type CameraViewProps, MAX_ZOOM } from './types';

const barcodeTypes: BarcodeType[] = ['qr', 'code128', 'code39', 'ean13', 'ean8', 'datamatrix', 'pdf417'];

/**
 * Converts the zoom to the library's scale from 0 to 1. On Android this is a share of the largest zoom, which
 * is about 10; on iOS it is logarithmic, up to about 120 times.
 */
const toLibraryZoom = (zoom: number) =>
  Platform.OS === 'ios' ? Math.log(zoom) / Math.log(120) : zoom / MAX_ZOOM;

export const hasFlash = true;

export function CameraView({ ref, facing, flash, zoom = 1, onReady, onFail, onCode }: CameraViewProps) {
  const camera = useRef<ExpoCamera>(null);
  useImperativeHandle(ref, () => ({
    async takePicture() {
      const picture = await camera.current?.takePictureAsync({ quality: 0.85 });
      if (!picture) throw new Error('The camera is not ready');
      return picture.uri;
    },
  }));
  return (
    <ExpoCamera
      ref={camera}
      style={StyleSheet.absoluteFill}
      facing={facing}
      flash={flash}
      zoom={toLibraryZoom(zoom)}
      onCameraReady={onReady}
      onMountError={onFail}
      barcodeScannerSettings={onCode && { barcodeTypes }}
      onBarcodeScanned={onCode && (({ data }) => onCode(data))}
    />
  );
}
