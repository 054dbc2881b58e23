#pragma once

class Texture;

/// The state that the screens of the running match share.
namespace GameUISetting {

/// In a match that the computer plays: true while the user has the lineups shown instead of the play-by-play.
inline bool isSimulLineup = false;

inline void Initialize() { isSimulLineup = false; }

/// Null if `name` is empty.
Ptr<Texture> GetEmoticonTexture(std::string_view name);

}  // namespace GameUISetting
