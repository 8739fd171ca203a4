/*
 * Checks that batches keep loading when the list grows after its first layout.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { HorizontalScroll } from './HorizontalScroll';

it('also renders children that are added later', () => {
  const create = (count: number) => (
    <HorizontalScroll>
      {Array.from({ length: count }, (_, index) => `#${index}`).map((text) => (
        <Text key={text}>{text}</Text>
      ))}
    </HorizontalScroll>
  );
  const { rerender } = renderWithProviders(create(1));
  // Events fired on the text reach the scroll view's handlers. The content stays 50 wide, below 3
  // × 300, so the count grows from 8 to 16 to 24.
  fireEvent(screen.getByText('#0'), 'layout', { nativeEvent: { layout: { width: 300 } } });
  fireEvent(screen.getByText('#0'), 'contentSizeChange', 50, 50);
  rerender(create(20));
  screen.getByText('#19');
});
