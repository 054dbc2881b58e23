#pragma once

#include "league/MatchTypes.h"

class MatchSimulator;
class RelayMatchSimulator;

namespace Match {

class DataManager;
class GameManager;
class MatchProtocol;
class RescLoader;

/// Global access to the one running match.
namespace Instance {

/// Builds the match; without a loader everything is loaded at once. Returns false, and logs the reason, if the match
/// cannot be played with this set-up.
bool Initialize(Ptr<DataManager> data, Ptr<RescLoader> loader, bool simulator);
/// Makes the tables return the values for the match's difficulty.
void ApplyGameLevel();
bool Loading();
void UpdateFrame();
void UpdateFixedStep();
void Destroy();
void Create_RelaySimulator();

GameMode gameMode();
inline bool isTutorial() { return gameMode() == GameMode::Tutorial; }
bool isLoading();

// These are null outside a match.
inline Ptr<DataManager> dataMgr;
inline Ptr<GameManager> gameMgr;
inline Ptr<MatchProtocol> matchProtocol;
inline Ptr<MatchSimulator> matchSimulator;
inline Ptr<RescLoader> rescLoader;
/// Remains after the match is over.
inline Ptr<RelayMatchSimulator> relaySimulator;

}  // namespace Instance
}  // namespace Match
