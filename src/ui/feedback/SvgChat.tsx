import { Path, Svg, type SvgProps } from '@/ui/svg';

/** Chat icon: an inbox tray in a speech bubble. */
export function SvgChat(props: SvgProps) {
  return (
    <Svg viewBox="0 0 60 60" {...props}>
      <Path
        fill="currentColor"
        fillRule="evenodd"
        clipRule="evenodd"
        d="M14 6a8 8 0 0 0-8 8v28a8 8 0 0 0 8 8h9l7 7 7-7h9a8 8 0 0 0 8-8V14a8 8 0 0 0-8-8H14Zm-3 8a3 3 0 0 1 3-3h32a3 3 0 0 1 3 3v14H39l-3 6H24l-3-6H11V14Zm0 19v9a3 3 0 0 0 3 3h11l5 5 5-5h11a3 3 0 0 0 3-3v-9h-7l-3 6H21l-3-6h-7Z"
      />
    </Svg>
  );
}
