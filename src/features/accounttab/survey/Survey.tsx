import { ModalSuccessIllustration } from '@/icons/dialogs';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/survey';
import { leaveScreen, type PropsOf } from '@/services/navigation';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { ButtonRow } from '@/ui/buttons/ButtonRow';
import { TextLink } from '@/ui/buttons/Link';
import { Card } from '@/ui/cards/Card';
import { EditGuard } from '@/ui/form/EditGuard';
import { HtmlWebView } from '@/ui/html/HtmlWebView';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { Loaded } from '@/ui/states/Loaded';
import { PageState } from '@/ui/states/PageState';
import { Text } from '@/ui/Text';
import { QuestionCard } from './QuestionCard';
import { useSurvey } from './useSurvey';

/** A short survey of the service, offered once the app has started. */
export default function Survey(props: PropsOf<'MODAL_SURVEY'>) {
  const { componentId } = props;
  const { formatMessage } = useIntl();
  const { survey, answers, setAnswers, isThanked, busy, send, ignore } = useSurvey(props);
  const close = survey.data?.actions?.name || formatMessage(isThanked ? Common.close : Common.later);
  return (
    <CardPage
      componentId={componentId}
      title={survey.data?.name ?? ''}
      foot={
        <ButtonRow style={{ flex: 1 }}>
          <AppButton bordered label={close} onPress={() => leaveScreen(componentId)} />
          {send ? <AppButton busy={busy} label={formatMessage(Common.send)} onPress={send} /> : null}
        </ButtonRow>
      }
    >
      <Loaded load={survey} emptyLabel={formatMessage(Messages.survey_not_found)}>
        {({ is_required, content_header, content_footer = '', questions = [] }) =>
          isThanked ? (
            <PageState drawing={<ModalSuccessIllustration />} title={content_footer} />
          ) : (
            <>
              {!is_required && (
                <Text look="note">
                  {formatMessage(Messages.ignore_survey_content)}
                  <TextLink look="note" bold onPress={ignore}>
                    {formatMessage(Messages.press_here)}
                  </TextLink>
                </Text>
              )}
              {content_header ? (
                <Card>
                  <HtmlWebView
                    isDynamicHeight
                    source={{ html: content_header }}
                    style={{ margin: -theme.space.page, borderRadius: theme.radius }}
                  />
                </Card>
              ) : null}
              <EditGuard>
                {questions.map((question, at) => (
                  <QuestionCard
                    key={question.id}
                    number={at + 1}
                    question={question}
                    answers={answers}
                    onChange={setAnswers}
                  />
                ))}
              </EditGuard>
            </>
          )
        }
      </Loaded>
    </CardPage>
  );
}
