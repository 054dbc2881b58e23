#include "engine/draw/Trail.h"

#include "engine/draw/SceneList.h"

COMPONENT(Trail)

/// In metres a second: an object that moves faster was put elsewhere by the game, and leaves no trail.
constexpr float kFastestSeen = 90;

void Trail::Describe(Fields& f) {
  FIELD(material), FIELD(seconds), FIELD(thickness), FIELD(leastSize), FIELD(color), FIELD(endColor);
}

void Trail::OnEnable() {
  Drawable::OnEnable();
  Clear();
}

void Trail::Follow() {
  Vec3 position = object().position();
  if (!points_.empty() && Distance(points_.front().position, position) > kFastestSeen * Time::delta) Clear();
  if (points_.empty() || points_.front().position != position) points_.push_front({position, Time::game});
  while (!points_.empty() && Time::game - points_.back().time > seconds) points_.pop_back();
}

void Trail::Draw(SceneList& list) {
  if (Time::delta > 0) Follow();
  if (points_.size() < 2 || !material) return;
  struct Rung {
    Vec3 top, bottom;
    float aged;
  };
  auto rungAt = [&](int i) -> Rung {
    Vec3 at = points_[i].position;
    Vec3 along = points_[std::max(i - 1, 0)].position - points_[std::min(i + 1, Count(points_) - 1)].position;
    float aged = Clamp01((Time::game - points_[i].time) / seconds);
    float half = std::max(thickness / 2, leastSize / list.SizeInView({at, 1})) * (1 - aged);
    Vec3 side = Normalized(glm::cross(along, at - list.eye)) * half;
    return {at + side, at - side, aged};
  };

  if (!mesh_) mesh_ = MakePtr<Mesh>();
  mesh_->Clear();
  Rung newer = rungAt(0);
  for (int i = 1; i < Count(points_); ++i) {
    Rung older = rungAt(i);
    mesh_->AddQuad({newer.top, older.top, older.bottom, newer.bottom}, Lerp(color, endColor, newer.aged),
                   Lerp(color, endColor, older.aged), {newer.aged, older.aged});
    newer = older;
  }
  mesh_->ClosePart();
  list.AddInWorld(*mesh_, *material);
}
