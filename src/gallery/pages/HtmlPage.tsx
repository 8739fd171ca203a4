/*
 * Shows the `HtmlSample` component in a titled section.
 */
import { Section } from '@/gallery/Section';
import { HtmlSample } from '@/ui/html/HtmlSample';

export function HtmlPage() {
  return (
    <Section title="HTML of the server">
      <HtmlSample />
    </Section>
  );
}
