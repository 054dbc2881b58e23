#pragma once

/// What the screens of one match agree on.
// Partial: the emoticons' pictures are to be looked up here.
namespace GameUISetting {

/// The computer's match shows both lineups in place of the play-by-play.
inline bool isSimulLineup = false;

inline void Initialize() { isSimulLineup = false; }

}  // namespace GameUISetting
