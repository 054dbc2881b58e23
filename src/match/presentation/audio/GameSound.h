#pragma once

namespace Match {

class ISoundBGM;

/// The sound of a match.
class GameSound {
 public:
  static void RegisterBGMSound(Ptr<ISoundBGM> sBGM) { objBGMSound = std::move(sBGM); }
  static void RemoveBGMSound() { objBGMSound = nullptr; }

  /// The music player that all matches share.
  static inline Ptr<ISoundBGM> objBGMSound;
};

}  // namespace Match
