import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/salaryAdvance';
import { CameraView } from '@/platform/camera/CameraView';
import type { CameraHandle, Facing } from '@/platform/camera/types';
import { useLightStatusBar } from '@/platform/navigation/statusBar';
import { back, type PropsOf } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { notify } from '@/services/reporting/crashReporter';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { CameraGate, LiveBar } from '@/ui/camera';
import { BottomModal, type BottomModalHandle } from '@/ui/dialogs/BottomModal';
import { useIntl } from '@/ui/intl';
import { useSafeArea } from '@/ui/safeArea';

/** Explains the photo when the camera opens. */
function Guide({ content }: { readonly content?: () => ReactNode }) {
  const { formatMessage } = useIntl();
  const sheet = useRef<BottomModalHandle>(null);
  useEffect(() => sheet.current?.showModal(), []);
  return (
    <BottomModal
      ref={sheet}
      contentModal={() => (
        <View style={styles.guide}>
          {content?.()}
          <AppButton label={formatMessage(Messages.got_it)} onPress={() => sheet.current?.closeModal()} />
        </View>
      )}
    />
  );
}

/** Takes one photo of a face or a document, which has to fill a frame. Whoever opens it has to close it. */
export default function IdentityCamera(opened: PropsOf<'CAMERA_SALARY_ADVANCE'>) {
  const { componentId, isFronCamera, mask, contentModalGuide, callback } = opened;
  const { formatMessage } = useIntl();
  const { top, bottom } = useSafeArea();
  const camera = useRef<CameraHandle>(null);
  const [facing, setFacing] = useState<Facing>(isFronCamera ? 'front' : 'back');
  const [busy, setBusy] = useState(true);
  useLightStatusBar();
  const close = () => back(componentId);

  async function take() {
    setBusy(true);
    const uri = await camera.current?.takePicture().catch(notify);
    setBusy(false);
    if (uri) callback(uri);
    else showBriefMessage(formatMessage(Common.something_wrong));
  }
  function turn() {
    setBusy(true);
    setFacing(facing === 'front' ? 'back' : 'front');
  }

  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      <CameraGate onCancel={close}>
        {onFail => (
          <>
            <View style={styles.stage}>
              <CameraView ref={camera} facing={facing} onReady={() => setBusy(false)} onFail={onFail} />
              <View style={styles.mask}>{mask}</View>
            </View>
            <LiveBar busy={busy} onTake={take} onSwitch={turn} onCancel={close} />
            <Guide content={contentModalGuide} />
          </>
        )}
      </CameraGate>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.black },
  stage: { flex: 1, overflow: 'hidden' },
  mask: { ...StyleSheet.absoluteFill, pointerEvents: 'none', justifyContent: 'center' },
  guide: { gap: theme.space.page, padding: theme.space.page },
});
