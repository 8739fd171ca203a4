import { Path, Svg } from '@/ui/svg';

interface PlaceholderProps {
  width?: number | string;
  height?: number | string;
}

/** The outline of the brand's emblem, shown where a picture is missing. */
export function Placeholder(props: PlaceholderProps) {
  return (
    <Svg viewBox="0 0 100 100" {...props}>
      <Path fill="#9F9288" fillOpacity={0.3} d="M2 12H28L50 50V88ZM34 12H66L50 40ZM98 12H72L50 50V88Z" />
    </Svg>
  );
}
