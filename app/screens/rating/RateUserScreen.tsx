export default function RateUserScreen() {
  return null;
}
