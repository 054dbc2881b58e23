#pragma once

class SceneCamera;

namespace Match {

class Player;

/// The shot that ends a play if the user only watches: it shows whoever made the play, from the front and at eye level.
/// It borrows the camera, and puts it back as it was if the play goes on after all.
class HeroShot {
 public:
  /// True if the player has turned to where the camera will stand and, if he is a runner, is on his feet again.
  static bool IsReady(const Player& player);

  /// True if the hero has gone into the dugout.
  bool isDeserted() const;
  bool isOn() const { return static_cast<bool>(hero); }
  void Begin(SceneCamera& camera, const Ref<Player>& player);
  /// Called in every fixed step.
  void Update(SceneCamera& camera);
  void End(SceneCamera& camera);

 private:
  struct Setting {
    Vec3 position{0};
    Quat rotation = kNoRotation;
    float fieldOfView = 0;
  };

  void Gesture();

  Ref<Player> hero;
  Setting before;
  /// The point at which the camera looks, and the direction over the ground from there to the camera.
  Vec3 chest{0}, toCamera{0};
  /// Seconds since the cut, and the time at which the hero's next gesture begins.
  float time = 0, nextGesture = 0;
  int gesture = 0;
};

}  // namespace Match
