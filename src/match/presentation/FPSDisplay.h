#pragma once

#include "engine/scene/Object.h"

class Label;

/// In a development build, shows frame time and rate in the top right corner; it outlives the scenes.
class FPSDisplay : public Component {
 public:
  /// Milliseconds to the live-match server and back.
  static inline uint32_t latencyGap = 0;
  /// True during a match, which adds the lines about it.
  static inline bool isMatch = false;
  static inline int overallHome = 0, overallAway = 0;

 protected:
  void OnStart() override;
  void OnUpdate() override;

 private:
  std::string Lines() const;

  Ref<Label> label;
  // The second that is being counted, and the one before it.
  double timeA = 0;
  int fps = 0, lastFPS = 0;
  float deltaTime = 0, lastTime = 0;
};
