import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardInFrame, FaceInFrame } from '@/icons/salaryAdvance';
import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/salaryAdvance';
import { discardIdentityPhoto } from '@/services/files/identityPhotos';
import { gotoRoute } from '@/services/navigation';
import { askOnScreen } from '@/services/notices/ask';
import { theme } from '@/theme';
import { Text } from '@/ui/Text';
import type { Side } from './useIdentityPhotos';

interface FrameProps {
  readonly title: string;
  readonly hint: string;
  /** Its height, as a part of its width. */
  readonly ratio: number;
}

const Frame = ({ title, hint, ratio }: FrameProps) => (
  <View style={styles.place}>
    <View style={styles.text}>
      <Text look="title" color="white" align="center">
        {title}
      </Text>
    </View>
    <View style={[styles.frame, { aspectRatio: 1 / ratio }]} />
    <View style={styles.text}>
      <Text look="note" color="white" align="center">
        {hint}
      </Text>
    </View>
  </View>
);

interface GuideProps {
  readonly title: string;
  readonly lines: readonly string[];
  readonly picture: ReactNode;
}

const Guide = ({ title, lines, picture }: GuideProps) => (
  <>
    <Text role="heading" look="title">
      {title}
    </Text>
    {lines.map(line => (
      <Text key={line}>• {line}</Text>
    ))}
    <View style={styles.picture}>{picture}</View>
  </>
);

function describe(side: Side, type: string) {
  const { formatMessage } = getIntl();
  if (side === 'portrait')
    return {
      title: formatMessage(Messages.take_portrait_photo),
      hint: formatMessage(Messages.warning_take_portrait_photo),
      ratio: 1,
      subject: formatMessage(Messages.portrait),
      lines: [
        formatMessage(Messages.take_portrait_photo_guide_content_1),
        formatMessage(Messages.take_portrait_photo_guide_content_2),
        formatMessage(Messages.take_portrait_photo_guide_content_3),
      ],
      picture: <FaceInFrame />,
    };
  const hint = formatMessage(Messages.warning_take_id_card_photo);
  return {
    title: formatMessage(side === 'front' ? Messages.front_identify_card : Messages.back_identify_card),
    hint,
    ratio: 2 / 3,
    subject: type,
    lines: [
      formatMessage(Messages.take_picture_in_frame, { type }),
      hint,
      formatMessage(Messages.the_documents_are_still_valid, { type }),
    ],
    picture: <CardInFrame />,
  };
}

/** Resolves to the address of the photo; undefined if the user leaves the camera. */
export async function takeIdentityPhoto(side: Side, type: string) {
  const { subject, lines, picture, ...frame } = describe(side, type);
  const title = getIntl().formatMessage(Messages.shot_guide_title, { type: subject });
  let isLeft = false;
  const photo = await askOnScreen<string>(onAnswer =>
    gotoRoute('CAMERA_SALARY_ADVANCE', {
      isFronCamera: side === 'portrait',
      mask: <Frame {...frame} />,
      contentModalGuide: () => <Guide title={title} lines={lines} picture={picture} />,
      // The camera may need longer for a photo than the user stays. Nobody would delete that one.
      callback: uri => (isLeft ? void discardIdentityPhoto(uri) : onAnswer(uri)),
    }),
  );
  isLeft = true;
  return photo;
}

const styles = StyleSheet.create({
  picture: { alignItems: 'center' },
  place: { maxHeight: '100%', alignItems: 'center', gap: theme.space.card },
  frame: {
    flexShrink: 1,
    width: '90%',
    borderWidth: 2,
    borderRadius: theme.radius,
    borderColor: theme.white,
  },
  text: {
    maxWidth: '90%',
    padding: theme.space.label,
    borderRadius: theme.radiusSmall,
    backgroundColor: theme.shade,
  },
});
