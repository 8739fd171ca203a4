import { HtmlSample } from '@/ui/html/HtmlSample';
import { Section } from '../Section';

export function HtmlPage() {
  return (
    <Section title="Texts of the server">
      <HtmlSample />
    </Section>
  );
}
