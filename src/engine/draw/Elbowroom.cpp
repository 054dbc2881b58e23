#include "engine/draw/Elbowroom.h"

COMPONENT(Elbowroom)

namespace {

// In metres: from one middle to the other, and how far a figure gives way before it lets the other through.
constexpr float kRoom = 0.75f, kFarthestAside = 0.55f;

std::vector<Elbowroom*>& Shown() {
  static auto* shown = new std::vector<Elbowroom*>;  // It outlives the world's objects.
  return *shown;
}

}  // namespace

void Elbowroom::OnEnable() {
  aside_ = Vec3(0);
  Shown().push_back(this);
}

void Elbowroom::OnDisable() { std::erase(Shown(), this); }

void Elbowroom::MakeWay(Elbowroom& other) {
  Vec3 apart = place_ + aside_ - other.place_ - other.aside_;
  float distance = Magnitude(apart);
  if (!(distance < kRoom)) return;
  Vec3 step = (distance > 0 ? apart / distance : kAxisRight) * (kRoom - distance) / 2.f;
  aside_ = MoveTowards(liking, aside_ + step, kFarthestAside);
  other.aside_ = MoveTowards(other.liking, other.aside_ - step, kFarthestAside);
}

void Elbowroom::WhileApart(const std::function<void()>& draw) {
  for (Elbowroom* one : Shown()) {
    one->place_ = Flat(one->body ? one->body->position() : one->object().position());
    one->aside_ = MoveTowards(one->aside_, one->liking, one->pace * Time::delta);
    for (Elbowroom* earlier : Shown()) {
      if (earlier == one) break;
      one->MakeWay(*earlier);
    }
  }
  std::vector<std::pair<Ref<Object>, Vec3>> truePlaces;
  for (Elbowroom* one : Shown()) {
    if (one->aside_ == Vec3(0)) continue;
    Object& figure = one->object();
    truePlaces.emplace_back(figure, figure.localPosition);
    figure.SetPosition(figure.position() + one->aside_);
  }
  Guarded("drawing", draw);
  for (const auto& [figure, place] : truePlaces) {
    if (figure) figure->localPosition = place;
  }
}
