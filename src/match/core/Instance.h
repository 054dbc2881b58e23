#pragma once

#include "match/core/MatchTypes.h"

class MatchSimulator;
class RelayMatchSimulator;

namespace Match {

class DataManager;
class GameManager;
class MatchProtocol;
class RescLoader;

/// The way to the one running match.
namespace Instance {

/// Builds the match; without a loader its steps are loaded all at once. False, with the reason logged, for a set-up
/// that cannot be played.
bool Initialize(Ptr<DataManager> data, Ptr<RescLoader> loader, bool simulator);
/// Makes the tables answer for the level that the match was set up with.
void ApplyGameLevel();
bool Loading();
void UpdateFrame();
void UpdateFixedStep();
void Destroy();
void Create_RelaySimulator();

GameMode gameMode();
inline bool isTutorial() { return gameMode() == GameMode::Tutorial; }
bool isLoading();

// Empty outside a match.
inline Ptr<DataManager> dataMgr;
inline Ptr<GameManager> gameMgr;
inline Ptr<MatchProtocol> matchProtocol;
inline Ptr<MatchSimulator> matchSimulator;
inline Ptr<RescLoader> rescLoader;
/// Outlives its match.
inline Ptr<RelayMatchSimulator> relaySimulator;

}  // namespace Instance
}  // namespace Match
