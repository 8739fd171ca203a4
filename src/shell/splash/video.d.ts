/** A number on phones, a URL in browsers. The platform's video player accepts it as it is. */
declare module '*.mp4' {
  const video: string;
  export default video;
}
