/*
 * Declares the API class for SEO requests, with no members of its own beside those of `ServerApi`.
 */
import { ServerApi } from '@/core/http/ServerApi';

export class SeoApi extends ServerApi {}
