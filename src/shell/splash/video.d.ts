/** On the phone a number, in the browser an address; each platform's player takes it as it comes. */
declare module '*.mp4' {
  const video: string;
  export default video;
}
