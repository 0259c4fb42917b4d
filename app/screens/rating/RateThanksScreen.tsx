export default function RateThanksScreen() {
  return null;
}
