#include "engine/draw/Elbowroom.h"

COMPONENT(Elbowroom)

namespace {

// In metres: from one middle to the other, and how far a figure gives way before it lets the other through.
constexpr float kRoom = 0.75f, kFarthestAside = 0.55f;

}  // namespace

void Elbowroom::OnEnable() {
  aside_ = Vec3(0);
  Listed::OnEnable();
}

Vec3 Elbowroom::truePlace() const { return Flat(body ? body->position() : object().position()); }

Vec3 Elbowroom::place() const { return truePlace() + aside_; }

void Elbowroom::MakeWay(Elbowroom& other) {
  Vec3 apart = place_ + aside_ - other.place_ - other.aside_;
  float distance = Magnitude(apart);
  if (!(distance < kRoom)) return;
  Vec3 step = (distance > 0 ? apart / distance : kAxisRight) * (kRoom - distance) / 2.f;
  aside_ = MoveTowards(liking, aside_ + step, kFarthestAside);
  other.aside_ = MoveTowards(other.liking, other.aside_ - step, kFarthestAside);
}

void Elbowroom::MoveApart(OnePicture& picture) {
  for (Elbowroom* one : Running()) {
    one->place_ = one->truePlace();
    one->aside_ = MoveTowards(one->aside_, one->liking, one->pace * Time::delta);
    for (Elbowroom* earlier : Running()) {
      if (earlier == one) break;
      one->MakeWay(*earlier);
    }
  }
  for (Elbowroom* one : Running()) picture.Move(one->object(), one->aside_);
}
