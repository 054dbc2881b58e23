#include "engine/draw/CloseUp.h"

#include "engine/draw/Elbowroom.h"
#include "engine/draw/MeshRenderer.h"
#include "engine/draw/SceneCamera.h"

COMPONENT(CloseUp)

namespace {

/// The star is the figure that the shot shows. What stands more than this many metres in front of the star is cut away.
constexpr float kRoomBeforeStar = 0.9f;
/// In metres: a figure that comes into the shot is left out unless it is at least this far behind the star. Nearer, it
/// would peep out from behind the star or in from the edge.
constexpr float kBehindStar = 4;
/// In metres from the hips: no part of a figure, nor of what it holds, reaches farther.
constexpr float kGirth = 1.5f;
/// In metres: how far the body reaches around a bone.
constexpr float kFlesh = 0.25f;
/// In metres: a figure other than the star is left out if any part of it comes nearer to the camera than this.
constexpr float kNearest = 1;

Vec3 MiddleOf(const Elbowroom& figure) { return figure.body ? figure.body->position() : figure.object().position(); }

/// How far away a place is along the view, in metres.
float DepthOf(const SceneCamera& camera, Vec3 place) {
  return glm::dot(place - camera.object().position(), camera.object().forward());
}

bool IsInShot(const SceneCamera& camera, Vec3 middle) {
  float depth = DepthOf(camera, middle);
  Vec3 axis = camera.ViewportToWorld({0.5f, 0.5f, depth}), edge = camera.ViewportToWorld({1, 0.5f, depth});
  return depth > -kGirth && Magnitude(Flat(middle - axis)) < Distance(axis, edge) + kGirth;
}

/// The depth of the part of the figure that is nearest to the camera.
float FrontOf(const SceneCamera& camera, const Elbowroom& figure) {
  float front = DepthOf(camera, MiddleOf(figure));
  if (!figure.body) return front;
  figure.body->Visit([&](Object& part) {
    if (!part.activeInHierarchy()) return;
    Ref<MeshRenderer> held = part.Get<MeshRenderer>();
    bool isRigid = held && held->mesh && held->mesh->bindPoses.empty();
    Vec3 middle = isRigid ? part.ToWorld(held->mesh->bounds().center) : part.position();
    front = std::min(front, DepthOf(camera, middle) - (isRigid ? held->mesh->bounds().radius : kFlesh));
  });
  return front;
}

}  // namespace

void CloseUp::Show(const Ref<Elbowroom>& star) {
  star_ = star;
  extras_.clear();
}

void CloseUp::ClearTheView(OnePicture& picture) {
  for (CloseUp* one : Running()) {
    Ref<SceneCamera> camera = one->object().Get<SceneCamera>();
    if (camera && one->star_) one->Clear(*camera, picture);
  }
}

void CloseUp::Clear(SceneCamera& camera, OnePicture& picture) {
  float near = std::min(DepthOf(camera, MiddleOf(*star_)) - kRoomBeforeStar, FrontOf(camera, *star_));
  for (Elbowroom* figure : Elbowroom::Running()) {
    if (figure == star_.get() || !IsInShot(camera, MiddleOf(*figure))) {
      std::erase_if(extras_, [&](const Extra& extra) { return extra.figure.get() == figure; });
    } else if (IsLeftOut(camera, *figure)) {
      picture.Move(figure->object(), -camera.farClip * camera.object().forward());
    } else {
      near = std::min(near, FrontOf(camera, *figure));
    }
  }
  picture.KeepView(camera);
  camera.nearClip = near;
}

bool CloseUp::IsLeftOut(const SceneCamera& camera, Elbowroom& figure) {
  auto known = std::ranges::find(extras_, &figure, [](const Extra& extra) { return extra.figure.get(); });
  if (known == extras_.end()) {
    bool isInTheWay = DepthOf(camera, MiddleOf(figure)) < DepthOf(camera, MiddleOf(*star_)) + kBehindStar;
    known = extras_.insert(known, {figure, isInTheWay});
  }
  known->isLeftOut = known->isLeftOut || FrontOf(camera, figure) < kNearest;
  return known->isLeftOut;
}
