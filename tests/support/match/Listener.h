#pragma once

#include "engine/scene/World.h"
#include "engine/services/AudioSource.h"
#include "match/presentation/audio/GameSound.h"
#include "match/presentation/audio/SoundDice.h"
#include "tests/support/match/PlayedGame.h"

/// Gives a played game its sound, without a device, and says which sounds a user would hear.
class Listener {
 public:
  explicit Listener(PlayedGame& game) {
    SoundDice::Seed(1);
    game.match().gameSound.Initialize();
  }

  static Ref<AudioSource> Slot(std::string_view player, std::string_view key) {
    return World::Inst().Find(player)->Find<AudioSource>(key);
  }
  /// The name of the sound file that the commentator is speaking; empty if he is silent.
  std::string line() const {
    Ref<AudioSource> voice = Slot("SoundCommentary", "Max");
    return voice->isPlaying() ? voice->clip->name.substr(voice->clip->name.rfind('/') + 1) : "";
  }
};
