#pragma once

#include "match/presentation/audio/SoundTypes.h"

/// Speaks about the play.
// Partial: silent.
class CommentaryManager {
 public:
  void PlayCommentary(CommentatorSoundType, int /*playerID*/ = 0) {}
  void Update() {}
};
