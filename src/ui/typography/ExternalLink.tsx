import { Link, type LinkProps } from './Link';

export interface ExternalLinkProps extends Omit<LinkProps, 'to' | 'isExternal'> {
  url: string;
}

/** Opens its address outside the app. */
export function ExternalLink({ url, ...rest }: ExternalLinkProps) {
  return <Link {...rest} isExternal to={url} />;
}
