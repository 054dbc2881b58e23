#pragma once

class SceneCamera;

/// Shows objects elsewhere, or turned, for one picture only. The destructor puts them back, so the game never sees the
/// difference.
class OnePicture {
 public:
  OnePicture() = default;
  OnePicture(const OnePicture&) = delete;
  OnePicture& operator=(const OnePicture&) = delete;
  ~OnePicture();

  void Move(Object& object, Vec3 way);
  /// Call one of these before changing an object or a view by other means than `Move`.
  void Keep(Object& object);
  void KeepView(SceneCamera& camera);
  /// How far from its true place an object is shown because the figure that it belongs to was moved.
  Vec3 WayOf(const Object& object) const;

 private:
  struct Pose {
    Ref<Object> object;
    Vec3 position;
    Quat rotation;
  };
  struct View {
    Ref<SceneCamera> camera;
    float fieldOfView, nearClip;
  };

  std::vector<Pose> poses_;
  std::vector<View> views_;
};
