declare module 'virtual:phrases/*' {
  const phrases: import('./phrases').Phrases
  export default phrases
}
