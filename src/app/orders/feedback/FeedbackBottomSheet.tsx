import { Animate, TitleFocus } from '@zq-bc/design-system';
import { useSubmission } from '@zq-bc/ports';
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, Platform, View } from 'react-native';
import { BottomSheet } from '~/app/components/bottom-sheet';
import { Button } from '~/app/components/button';
import { Form } from '~/app/components/form';
import { TextField } from '~/app/components/text-field';
import { styledText } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { FeedbackCategory } from '~/app/core/enums';
import { addTestId } from '~/app/core/format';
import { showError } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';
import { getDeviceId } from '~/platform/device';
import { modelName } from '~/platform/modelName';
import { type FeedbackPayload, FeedbackReminderProvider } from './FeedbackReminderProvider';
import type { FeedbackParams } from './FeedbackService';
import { feedbackEvents } from './feedbackEvents';
import { NewFeedbackAlertSuccess } from './NewFeedbackAlertSuccess';
import { Rating } from './Rating';

const SheetTitle = styledText('xMedium', 'bold', { marginBottom: 24, lineHeight: 25 });

const CommentTitle = styledText('medium', 'regular', { marginVertical: 24 });

/** Leaves room for the comment with its buttons. */
const SHEET_HEIGHT = 540;

/** How long the thanks stay. */
const THANKS = 3000;

async function toPayload(rating: number, feedback: string, params: FeedbackParams): Promise<FeedbackPayload> {
  const { moreMenu } = Localized.strings;
  const { defaultAddress } = Container.get(UserProvider).state;
  return {
    category: FeedbackCategory.NENHUM,
    rating,
    feedback,
    os: Platform.OS,
    device: await getDeviceId(),
    version: moreMenu.version,
    originScreen: params.origin ?? moreMenu.pageName,
    modelPhone: modelName,
    orderId: params.orderId,
    city: defaultAddress?.city,
    state: defaultAddress?.state,
  };
}

/** Asks the customer for an opinion of the app. */
export function FeedbackBottomSheet({ route: { key, params = {} } }: PageProps<'FeedbackBottomSheet'>) {
  const { accessibility, bottomSheet } = Localized.strings.feedback;
  const [rating, setRating] = useState<number>();
  const [isSending, submit] = useSubmission();
  const [isFinished, setIsFinished] = useState(false);

  const close = useEffectEvent(() => Navigation.close(key));
  useEffect(() => {
    if (!isFinished) return;
    const timer = setTimeout(close, THANKS);
    return () => clearTimeout(timer);
  }, [isFinished]);

  async function send(comment: string) {
    if (!rating) return;
    const payload = await toPayload(rating, comment, params);
    await Container.get(FeedbackReminderProvider).createFeedback(
      payload,
      () => {
        feedbackEvents.sent();
        setIsFinished(true);
      },
      ({ message }) => showError(message),
    );
  }

  function commentLater() {
    feedbackEvents.postponed();
    setIsFinished(true);
  }

  return (
    <BottomSheet
      hideDragIndicator
      maxHeight={SHEET_HEIGHT}
      showCloseButton={!isFinished}
      disableOverlayTap={isFinished}
      accessibilityLabel={accessibility.close}
      onClose={() => isFinished || Navigation.close(key)}
    >
      {isFinished ? (
        <NewFeedbackAlertSuccess />
      ) : (
        <View style={{ marginHorizontal: 16 }}>
          <View style={{ paddingVertical: 24 }}>
            <TitleFocus>
              <SheetTitle role="heading" accessibilityLabel={accessibility.mainTitle}>
                {bottomSheet.title}
              </SheetTitle>
            </TitleFocus>
            <Rating onTap={setRating} />
          </View>
          {rating && (
            <Comment
              isSending={isSending}
              onSend={comment => submit(() => send(comment))}
              onLater={commentLater}
            />
          )}
        </View>
      )}
    </BottomSheet>
  );
}

interface CommentProps {
  isSending: boolean;
  onSend: (comment: string) => Promise<void>;
  onLater: () => void;
}

function Comment({ isSending, onSend, onLater }: CommentProps) {
  const { accessibility, bottomSheet } = Localized.strings.feedback;
  const { fieldHeight } = useTheme();
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const easing = Easing.ease;
    Animate.timing(shown, { toValue: 1, duration: 700, easing, useNativeDriver: false }).start();
  }, [shown]);

  return (
    <Block
      style={{ opacity: shown, maxHeight: shown.interpolate({ inputRange: [0, 1], outputRange: [0, 600] }) }}
    >
      <CommentTitle accessibilityLabel={accessibility.subTitle}>{bottomSheet.commentTitle}</CommentTitle>
      <Form onSubmit={({ data }) => void onSend(data.feedback ?? '')}>
        <Form.Field name="feedback">
          <TextField
            multiline
            alignTop
            numberOfLines={3}
            height={fieldHeight * 2}
            autoCapitalize="none"
            placeholder={bottomSheet.commentDetail}
            accessibilityLabel={accessibility.commentDetail}
            editable={!isSending}
          />
        </Form.Field>
        <Actions>
          <Button.Secondary
            onlyText
            text={bottomSheet.acts.commentLater}
            accessibilityLabel={accessibility.commentLater}
            loading={isSending}
            onTap={onLater}
            {...addTestId(accessibility.commentLater)}
          />
          <Form.Submit>
            <Button.Primary
              text={bottomSheet.acts.send}
              accessibilityLabel={accessibility.sendComment}
              loading={isSending}
              {...addTestId(accessibility.sendComment)}
            />
          </Form.Submit>
        </Actions>
      </Form>
    </Block>
  );
}

const Block = styled(Animated.View)(({ redesignTheme }) => ({
  overflow: 'hidden',
  borderTopWidth: 1,
  borderTopColor: redesignTheme.color.content.shade300,
}));
const Actions = styled(View)({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  marginVertical: 24,
});
