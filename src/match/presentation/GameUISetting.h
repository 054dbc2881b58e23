#pragma once

class Texture;

/// What the screens of one match agree on.
namespace GameUISetting {

/// The computer's match shows both lineups in place of the play-by-play.
inline bool isSimulLineup = false;

inline void Initialize() { isSimulLineup = false; }

/// Empty for no name.
Ptr<Texture> GetEmoticonTexture(std::string_view name);

}  // namespace GameUISetting
