#include "engine/draw/Handover.h"

COMPONENT(Handover)

namespace {

// A thing, such as the ball, is drawn flying into a hand at kSlowest to kFastest metres a second. When it leaves a
// hand, it may be drawn beside its true place at first; it then moves towards that place at kJoins metres a second.
constexpr float kSlowest = 5, kFastest = 45, kJoins = 2.5f;
/// A thing is only drawn flying into a hand if it is at most kLongestWay metres away. If it is farther than kAtHand
/// metres, it must also have been flying towards the hand, give or take kWidestMiss degrees.
constexpr float kLongestWay = 12, kAtHand = 2, kWidestMiss = 40;

int drawing = 0;

}  // namespace

void Handover::FlyInto(Vec3 way) {
  behind_ -= way;
  // A thing that was not flying towards this hand is taken for another one of its kind, such as a new ball, and appears
  // in the hand at once.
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
