import { Shimmer } from '~/app/components/shimmer';

const Line = ({ width }: { width: number }) => <Shimmer.Text minWidth={width} maxWidth={width} />;

/** Stands for a list that is still loading. */
export const ScheduleShimmer = () => (
  <Shimmer style={{ padding: 16 }}>
    <Shimmer.Separator />
    <Shimmer.Separator />
    <Line width={100} />
    <Shimmer.Separator />
    <Shimmer.Separator />
    <Line width={70} />
    <Shimmer.Separator />
    <Line width={50} />
    <Shimmer.Separator />
    <Line width={50} />
    <Shimmer.Separator />
    <Line width={30} />
  </Shimmer>
);
