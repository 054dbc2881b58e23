#pragma once

#include "engine/ui/Sprite.h"

/// Shows in turn, on its object's sprite, the pictures of the atlas whose names begin with a prefix.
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
  /// Found by the prefix, in the order of their numbers, unless the layout lists them.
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
