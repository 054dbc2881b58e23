#include "engine/draw/Elbowroom.h"

COMPONENT(Elbowroom)

namespace {

// The game may send two figures through each other. They are then drawn as if they stepped aside. In metres: how near
// two may stand, from middle to middle, and how far one is pushed before it lets the other through.
constexpr float kRoom = 0.75f, kFarthestAside = 0.75f;
// In seconds: how far ahead a figure looks, and how long it takes to notice where another one goes.
constexpr float kLooksAhead = 1.5f, kNotices = 0.12f;
// Speeds in metres a second. A figure faster than kWasPut has not walked: the game has put it elsewhere. One slower
// than kSways only sways, and one slower than kWalks hardly has a direction yet. kMakesWay is how fast a figure steps
// aside.
constexpr float kWasPut = 12, kSways = 0.4f, kWalks = 1.2f, kMakesWay = 3;
/// In seconds: how long a figure takes to change its stride, and to come to rest at the place to which it steps aside.
constexpr float kFallsIn = 0.08f, kSettles = 0.25f;
/// In metres: a figure passes behind another one even if the way in front of it is this much shorter.
constexpr float kRatherBehind = 1;

}  // namespace

void Elbowroom::OnEnable() {
  stepped_ = stride_ = pushed_ = velocity_ = Vec3(0);
  isSeen_ = false;
  Listed::OnEnable();
}

Vec3 Elbowroom::truePlace() const { return Flat(body ? body->position() : object().position()); }

Vec3 Elbowroom::place() const { return truePlace() + aside(); }

void Elbowroom::Follow() {
  Vec3 way = truePlace() - std::exchange(place_, truePlace());
  if (Time::delta <= 0) return;
  bool isPut = !std::exchange(isSeen_, true) || Magnitude(way) > kWasPut * Time::delta;
  velocity_ = isPut ? Vec3(0) : Lerp(velocity_, way / Time::delta, Clamp01(Time::delta / kNotices));
  walk_ = MoveTowards(velocity_, Vec3(0), kSways);
  bool isOnItsWay = goal && glm::dot(*goal - place_, walk_) > 0;
  stopsIn_ = isOnItsWay ? std::min(Distance(*goal, place_) / Magnitude(walk_), kLooksAhead) : kLooksAhead;
}

Vec3 Elbowroom::PlaceIn(float seconds) const { return place_ + walk_ * std::min(seconds, stopsIn_); }

Vec3 Elbowroom::WayPast(const Elbowroom& other) const {
  Vec3 closing = walk_ - other.walk_;
  return closing / std::max(Magnitude(closing), kWalks);
}

Elbowroom::Meeting Elbowroom::MeetingWith(const Elbowroom& other) const {
  auto apartIn = [&](float seconds) { return PlaceIn(seconds) - other.PlaceIn(seconds); };
  Meeting nearest{0, apartIn(0)};
  // Looks for the moment when the two are nearest to each other. They may stop at different times, so the time before
  // the first stop and the time between the stops are searched one after the other.
  float from = 0;
  for (float to : {std::min(stopsIn_, other.stopsIn_), std::max(stopsIn_, other.stopsIn_)}) {
    Vec3 before = apartIn(from), way = apartIn(to) - before;
    float share = Clamp01(-glm::dot(before, way) / std::max(glm::dot(way, way), 0.0001f));
    if (Vec3 apart = before + way * share; Magnitude(apart) < Magnitude(nearest.apart))
      nearest = {Lerp(from, to, share), apart};
    from = to;
  }
  return nearest;
}

Vec3 Elbowroom::SideToPass(const Elbowroom& other, Vec3 apart) const {
  Vec3 past = WayPast(other), across{past.z, 0, -past.x};
  // It passes on the side on which it already is.
  Vec3 way = apart + stepped_ - wanted_ - other.walk_ / std::max(Magnitude(other.walk_), kWalks) * kRatherBehind;
  if (glm::dot(way, across) < 0) across = -across;
  return Normalized(Normalized(apart) * (1 - Magnitude(past)) + across);
}

void Elbowroom::StepAside() {
  wanted_ = liking;
  for (const Elbowroom* other : Running()) {
    if (rank >= other->rank) continue;
    auto [time, apart] = MeetingWith(*other);
    apart += wanted_ - other->aside();
    if (Magnitude(apart) >= berth) continue;
    Vec3 side = time > 0 ? SideToPass(*other, apart) : Normalized(apart);
    wanted_ += side * std::max(berth - glm::dot(apart, side), 0.f);
  }
  if (wanted_ == liking) {
    stepped_ = MoveTowards(stepped_, wanted_, pace * Time::delta);
    stride_ = Vec3(0);
  } else {
    // The place where the figure wants to be may jump from one picture to the next, but the figure's speed changes
    // gradually.
    Vec3 stride = MoveTowards(Vec3(0), (wanted_ - stepped_) / kSettles, std::max(pace, kMakesWay));
    stride_ = Lerp(stride_, stride, Clamp01(Time::delta / kFallsIn));
    stepped_ += stride_ * Time::delta;
  }
  pushed_ = MoveTowards(pushed_, Vec3(0), pace * Time::delta);
}

void Elbowroom::KeepOutOf(Elbowroom& other) {
  Vec3 apart = place_ + aside() - other.place_ - other.aside(), past = WayPast(other);
  float distance = Magnitude(apart);
  if (!(distance < kRoom)) return;
  Vec3 away = (distance > 0 ? apart / distance : kAxisRight) * (kRoom - distance);
  // A figure that goes past another is only pushed sideways, so the other does not hold it up.
  float ahead = glm::dot(apart, Normalized(past));
  Vec3 side = apart - Normalized(past) * ahead;
  Vec3 aside = Normalized(side) * (std::sqrt(kRoom * kRoom - ahead * ahead) - Magnitude(side));
  Vec3 step = Lerp(away, aside, Magnitude(past));
  float share = rank == other.rank ? 0.5f : rank < other.rank;
  pushed_ = MoveTowards(Vec3(0), pushed_ + step * share, kFarthestAside);
  other.pushed_ = MoveTowards(Vec3(0), other.pushed_ - step * (1 - share), kFarthestAside);
}

void Elbowroom::MoveApart(OnePicture& picture) {
  for (Elbowroom* one : Running()) one->Follow();
  for (Elbowroom* one : Running()) one->StepAside();
  for (Elbowroom* one : Running()) {
    for (Elbowroom* earlier : Running()) {
      if (earlier == one) break;
      one->KeepOutOf(*earlier);
    }
  }
  for (Elbowroom* one : Running()) picture.Move(one->object(), one->aside());
}
