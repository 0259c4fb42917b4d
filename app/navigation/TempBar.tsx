import { Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { jump } from '../core/navigator/navigator';
export function TempBar({ route }: any) {
  const dispatch = useDispatch();
  return (
    <View role="tablist" style={{ flexDirection: 'row', height: 50 }}>
      {route.routes.map((t: any, i: number) => (
        <Text
          role="tab"
          aria-selected={i === route.index}
          key={t.key}
          style={{ flex: 1, color: i === route.index ? 'red' : 'black' }}
          onPress={() => dispatch(jump(t.key))}
        >
          {t.routeName}
        </Text>
      ))}
    </View>
  );
}
