#pragma once

#include "engine/draw/OnePicture.h"
#include "engine/scene/Listed.h"

class Animator;

/// For a thing that a figure throws or strikes, where the game has decided what comes of it before the figure moves. It
/// is drawn coming in time with the blow, where the two meet, and from there joining the way that it really goes.
class Struck : public Listed<Struck> {
 public:
  /// Once a frame: moves every such thing to where its figure strikes it.
  static void MeetBlows(OnePicture& picture);

  /// That figure's next blow will come when it is at about `place`. Unless it has set out from there by then, it was
  /// missed.
  void Await(const Ref<Animator>& striker, Vec3 place);
  /// The game has just put it on its way, and in this frame it is seen to leave from `place`.
  void SetOut(Vec3 place);
  /// It goes its true way.
  void Forget();

 private:
  void OnEnable() override;
  Vec3 PlaceInPicture();

  Ref<Animator> striker_;
  /// He has begun his blow.
  bool isComing_ = false;
  float awaited_ = 0;
  Vec3 drawn_{0}, meeting_{0};
  /// How far from the beginning of its true way it has left, and how many seconds ago.
  Vec3 aside_{0};
  float sinceThen_ = 0;
};
