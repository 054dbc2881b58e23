/*
 * Reads a motion file into one table of floats, a row for each frame, and samples poses and root
 * motion from it. `Decode` checks the sizes first, and the samplers rely on that. They find the
 * two frames around a moment with `FramesAt` and mix their columns. Mirroring is done while
 * sampling, so one table serves both sides.
 */
#include "engine/anim/Motion.h"

namespace {

struct Header {
  char mark[4];
  uint32_t namesSize, frameCount;
  float length, groundSpeed;
};

// The columns of a frame; each bone has four, for its rotation.
constexpr int kRootX = 0, kRootZ = 1, kRootYaw = 2, kPelvis = 3, kBones = 6;

/// Returns the name of the same bone on the other side of the body: "Bip001 L Foot" for "Bip001 R Foot", "R_Hand_catch"
/// for "L_Hand_catch".
std::string OtherSide(std::string name) {
  auto isGap = [&](size_t at) { return at >= name.size() || name[at] == ' ' || name[at] == '_'; };
  for (size_t i = 0; i < name.size(); ++i) {
    // The letter must stand alone: in "L_Leg" the first L changes, but the second stays.
    if ((name[i] == 'L' || name[i] == 'R') && (i == 0 || isGap(i - 1)) && isGap(i + 1)) name[i] = 'L' + 'R' - name[i];
  }
  return name;
}

// Equal lists of names get the same `Skeleton`, so that others can compare skeletons by address. A
// `std::map` doesn't move its elements, so the reference stays valid when more are added.
const Skeleton& SkeletonOf(std::string_view names) {
  static std::map<std::string, Skeleton> known;
  auto [place, isNew] = known.try_emplace(std::string(names));
  Skeleton& skeleton = place->second;
  if (!isNew) return skeleton;
  for (std::string_view name : SplitViews(names, '\n')) skeleton.names.emplace_back(name);
  for (const std::string& name : skeleton.names) {
    auto twin = std::ranges::find(skeleton.names, OtherSide(name));
    skeleton.opposite.push_back(twin == skeleton.names.end() ? Count(skeleton.opposite)
                                                             : twin - skeleton.names.begin());
  }
  return skeleton;
}

}  // namespace

Ptr<Motion> Motion::Decode(const AssetFile& file) {
  std::string_view bytes = file.bytes;
  Header header;
  if (bytes.size() < sizeof header || !bytes.starts_with("MOT1")) throw GameError("this is no motion");
  std::memcpy(&header, bytes.data(), sizeof header);
  bytes.remove_prefix(sizeof header);
  if (header.namesSize == 0 || header.namesSize > bytes.size()) throw GameError("the bones' names are cut short");

  auto motion = MakePtr<Motion>();
  motion->skeleton = &SkeletonOf(bytes.substr(0, header.namesSize));
  bytes.remove_prefix(header.namesSize);
  motion->frameSize_ = kBones + 4 * Count(motion->skeleton->names);
  // `FramesAt` needs two frames to mix. With 2 bones a frame has 6 + 4 * 2 = 14 floats, so 3
  // frames must take exactly 168 bytes.
  if (header.frameCount < 2 || bytes.size() != sizeof(float) * motion->frameSize_ * header.frameCount) {
    throw GameError("the frames are cut short");
  }
  motion->frameCount_ = header.frameCount;
  motion->length = header.length;
  motion->groundSpeed = header.groundSpeed;
  motion->values_.resize(bytes.size() / sizeof(float));
  std::memcpy(motion->values_.data(), bytes.data(), bytes.size());
  // A single NaN or infinity spoils the whole sum, so one test covers all values.
  float sum = std::accumulate(motion->values_.begin(), motion->values_.end(), header.length + header.groundSpeed);
  if (!std::isfinite(sum) || header.length <= 0) throw GameError("it holds values that are no numbers");
  return motion;
}

Motion::Between Motion::FramesAt(float moment) const {
  float place = Clamp01(moment) * (frameCount_ - 1);
  // With 5 frames, moment 0.6 gives place 2.4: frame 2, and 0.4 of the way to frame 3. Moment 1
  // gives place 4, but frame 3 with part 1, so that there is still a frame after it.
  int frame = std::min(static_cast<int>(place), frameCount_ - 2);
  const float* before = values_.data() + frame * frameSize_;
  return {before, before + frameSize_, place - frame};
}

Vec3 Motion::PelvisAt(float moment, bool mirrored) const {
  Between frames = FramesAt(moment);
  return {frames.Value(kPelvis) * (mirrored ? -1 : 1), frames.Value(kPelvis + 1), frames.Value(kPelvis + 2)};
}

Quat Motion::RotationAt(float moment, int bone, bool mirrored) const {
  Between frames = FramesAt(moment);
  int column = kBones + 4 * (mirrored ? skeleton->opposite[bone] : bone);
  float side = mirrored ? -1 : 1;
  // The table holds x, y, z, w, but `Quat` takes w first. Negating y and z mirrors the turn from
  // left to right.
  auto read = [&](const float* q) { return Quat(q[3], q[0], q[1] * side, q[2] * side); };
  return Lerp(read(frames.before + column), read(frames.after + column), frames.part);
}

RootStep Motion::StepBetween(float from, float to, bool mirrored) const {
  Between start = FramesAt(from), end = FramesAt(to);
  Vec3 way(end.Value(kRootX) - start.Value(kRootX), 0, end.Value(kRootZ) - start.Value(kRootZ));
  if (float facing = start.Value(kRootYaw); facing != 0) way = AngleAxis(-facing, kAxisUp) * way;
  // Added after the path was turned back by the facing at `from`, because this part leads straight
  // ahead.
  way.z += groundSpeed * length * (to - from);
  float side = mirrored ? -1 : 1;
  return {{way.x * side, 0, way.z}, (end.Value(kRootYaw) - start.Value(kRootYaw)) * side};
}
