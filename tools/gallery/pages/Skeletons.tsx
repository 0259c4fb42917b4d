import { Box } from '../../../app/components/basics/Box';
import { SkeletonChat } from '../../../app/components/lists/skeletons/SkeletonChat';
import { SkeletonListScreen } from '../../../app/components/lists/skeletons/SkeletonListScreen';
import * as rows from '../../../app/components/lists/skeletons/SkeletonRows';
import { Colors } from '../../../app/theme/colors';
import { Sample } from './Sample';

const pages = [<SkeletonListScreen key="list" />, <SkeletonChat key="chat" goBack={() => {}} />];

export function Skeletons() {
  return (
    <Box types="mh-minus-spacing">
      {pages.map((page) => (
        <Box key={page.key} style={{ height: 640 }}>
          {page}
        </Box>
      ))}
      {Object.entries(rows).map(([name, Rows]) => (
        <Sample key={name} name={name}>
          <Box types="pt10 pb10" style={{ backgroundColor: Colors.lightergray }}>
            <Rows num={2} />
          </Box>
        </Sample>
      ))}
    </Box>
  );
}
