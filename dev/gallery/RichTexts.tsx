import { useState } from 'react';
import { Messages } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { EditorToolBar } from '@/ui/editor/EditorToolBar';
import { FormRichText } from '@/ui/form/FormRichText';
import { HtmlWebView } from '@/ui/html/HtmlWebView';
import { useIntl } from '@/ui/intl';
import { Section, Specimen } from './Section';

const rules = `<h2>Nội quy ca làm việc</h2>
<p>Có mặt <b>trước giờ vào ca 10 phút</b>, mặc <i>đồng phục</i> và bàn giao quầy sạch sẽ.</p>
<ol><li>Chấm công khi đến</li><li>Nhận bàn giao</li></ol>
<ul class="todo-list"><li><input type="checkbox" checked disabled>Kiểm tra tủ mát</li><li><input type="checkbox" disabled>Đếm tiền lẻ</li></ul>
<blockquote>Khách hàng luôn được chào trong 5 giây.</blockquote>
<p style="text-align: center"><span style="background-color: #FFF0A6">Cập nhật 01/01/2027</span></p>`;

const form = `<div class="ck-content"><p>Filled in by <strong>Nguyễn Minh An</strong></p>
<table><tr><td>From</td><td>2027-01-04</td></tr><tr><td>To</td><td>2027-01-06</td></tr></table>
<p class="text-small">See <a href="https://hoxly.example/leave">the rules for leave</a>.</p></div>`;

const typed = "Don't forget the keys.\nThe alarm is on from 22:00.";

export function RichTexts() {
  const { formatMessage } = useIntl();
  const [text, setText] = useState(rules);
  const [empty, setEmpty] = useState('');
  const row = { label: formatMessage(Messages.content), placeholder: formatMessage(Messages.type_content) };
  return (
    <>
      <Section title="Form texts">
        <FormRichText {...row} required initialContentHTML={text} onDoneEditing={setText} />
        <FormRichText {...row} required initialContentHTML={empty} onDoneEditing={setEmpty} />
        <FormRichText {...row} error={formatMessage(Lists.please_type)} onDoneEditing={setEmpty} />
        <FormRichText {...row} disabled initialContentHTML={typed} onDoneEditing={setEmpty} />
      </Section>
      <Section title="EditorToolBar">
        <EditorToolBar active={['bold', 'alignLeft']} onFormat={() => {}} />
      </Section>
      <Section title="HtmlWebView">
        <Specimen title="a form">
          <HtmlWebView isDynamicHeight source={{ html: form }} />
        </Specimen>
        <Specimen title="typed without formatting, small">
          <HtmlWebView isDynamicHeight fontSize={14} source={{ html: typed }} />
        </Specimen>
        <Specimen title="an address that fails">
          <HtmlWebView isDynamicHeight source={{ url: '/nowhere/page' }} />
        </Specimen>
      </Section>
    </>
  );
}
