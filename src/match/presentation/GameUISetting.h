#pragma once

class Texture;

/// What the screens of one match agree on.
namespace GameUISetting {

/// True while a match that the computer plays shows both lineups in place of the play-by-play.
inline bool isSimulLineup = false;

inline void Initialize() { isSimulLineup = false; }

/// Null if `name` is empty.
Ptr<Texture> GetEmoticonTexture(std::string_view name);

}  // namespace GameUISetting
