#include "engine/draw/Handover.h"

COMPONENT(Handover)

namespace {

// In metres a second: the least and the greatest speed at which a thing flies into a hand, and how fast one that has
// left a hand joins its true way.
constexpr float kSlowest = 5, kFastest = 45, kJoins = 2.5f;
/// In metres: a way longer than kLongestWay is not shown. From within kAtHand a thing may come from any side; from
/// farther off, its heading may miss the hand by up to kWidestMiss degrees.
constexpr float kLongestWay = 12, kAtHand = 2, kWidestMiss = 40;

int drawing = 0;

}  // namespace

void Handover::FlyInto(Vec3 way) {
  behind_ -= way;
  // If the thing was not flying towards this hand, it stands for another one of its kind, and appears in the hand at
  // once.
  bool comes = Magnitude(behind_) < kAtHand || Angle(heading_, -behind_) < kWidestMiss;
  if (!comes || Magnitude(behind_) > kLongestWay) behind_ = Vec3(0);
  speed_ = std::clamp(speed_, kSlowest, kFastest);
}

void Handover::Follow(bool isCut, const OnePicture& picture) {
  Vec3 place = object().position(), way = place - std::exchange(place_, place);
  Ref<Object> holder = object().parent();
  bool changesHands = std::exchange(holder_, holder) != holder;
  bool wasShown = std::exchange(drawing_, drawing) == drawing - 1;
  if (isCut || !wasShown) {
    behind_ = Vec3(0);
    speed_ = 0;
  } else if (holder) {
    if (changesHands) FlyInto(way);
    behind_ = MoveTowards(behind_, Vec3(0), speed_ * Time::delta);
  } else {
    behind_ = changesHands ? aside_ : MoveTowards(behind_, Vec3(0), kJoins * Time::delta);
    speed_ = Magnitude(way) / Time::delta;
    heading_ = way;
  }
  if (holder) aside_ = picture.WayOf(object());
}

void Handover::MoveOnTheWay(bool isCut, OnePicture& picture) {
  if (Time::delta > 0) {
    ++drawing;
    for (Handover* one : Running()) one->Follow(isCut, picture);
  }
  for (Handover* one : Running()) picture.Move(one->object(), one->behind_);
}
