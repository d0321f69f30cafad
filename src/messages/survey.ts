/*
 * Supplies the English and Vietnamese wording around a survey.
 */
import { texts } from './catalogue';

/**
 * The text of ignore_survey_content ends in a space so that press_here can follow it directly:
 * "please press here".
 */
export const Messages = texts({
  ignore_survey_content: [
    'If you want to ignore this survey, please ',
    'Nếu bạn muốn bỏ qua khảo sát này, vui lòng ',
  ],
  pls_add_your_trouble: [
    'Please let Hoxly know about your troubles',
    'Vui lòng cho Hoxly biết khó khăn của bạn',
  ],
  press_here: ['press here', 'nhấn vào đây'],
  survey_not_found: ['This survey has ended', 'Khảo sát này đã kết thúc'],
  your_reply: ['Your reply', 'Câu trả lời của bạn'],
});
