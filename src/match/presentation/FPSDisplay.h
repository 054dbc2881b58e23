#pragma once

#include "engine/scene/Object.h"

class Label;

/// In a development build, shows frame time and rate in the top right corner of every scene.
class FPSDisplay : public Component {
 public:
  /// In a live match against another user: how many milliseconds a message takes to the server and back.
  static inline uint32_t latencyGap = 0;
  /// True during a match; then the display has more lines.
  static inline bool isMatch = false;
  static inline int overallHome = 0, overallAway = 0;

 protected:
  void OnStart() override;
  void OnUpdate() override;

 private:
  std::string Lines() const;

  Ref<Label> label;
  // `fps` and `deltaTime` count frames and seconds since `timeA`. Once a second, `lastFPS` and `lastTime` (the
  // milliseconds for a frame) are worked out from them.
  double timeA = 0;
  int fps = 0, lastFPS = 0;
  float deltaTime = 0, lastTime = 0;
};
