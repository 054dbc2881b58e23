#pragma once

#include "engine/ui/Sprite.h"

/// Animates the sprite of its object: shows, one after another, the pictures of the sprite's atlas whose names begin
/// with `namePrefix`.
class SpriteAnimation : public Component {
 public:
  void Describe(Fields& f) override;
  void AddCompanions() override;

  void RebuildSpriteList();
  void Play() { playing_ = true; }
  void Pause() { playing_ = false; }
  /// Shows the first frame and plays.
  void ResetToBeginning();
  bool isPlaying() const { return playing_; }

  std::string namePrefix;
  /// The names of the pictures. Unless the layout lists them, they are found by `namePrefix` and sorted by their
  /// numbers.
  std::vector<std::string> frames;
  float framesPerSecond = 30;
  bool loop = true, pixelSnap = false;

 protected:
  void OnStart() override;
  void OnAnimate() override;

 private:
  void ShowFrame();

  int frame_ = 0;
  float elapsed_ = 0;
  bool playing_ = true;
};
