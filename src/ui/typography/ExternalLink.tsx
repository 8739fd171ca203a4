import { Link, type LinkProps } from './Link';

export interface ExternalLinkProps extends Omit<LinkProps, 'to' | 'isExternal'> {
  url: string;
}

/** A link that opens outside the app. */
export function ExternalLink({ url, ...rest }: ExternalLinkProps) {
  return <Link {...rest} isExternal to={url} />;
}
