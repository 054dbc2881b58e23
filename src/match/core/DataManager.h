#pragma once

#include "match/core/SetInfo.h"

namespace Match {

class GameLoader;
class GameMission;
class GameModeInfo;
class GameResult;
class GameReward;
class HRDerby;
class TeamInfo;
class TeamManager;

/// A mode of the game, such as the season, sets this up before its match, and finds the result in it afterwards.
/// `moduleType` names the play module: the way to play, such as by hand, watched or reported in text.
class DataManager {
 public:
  explicit DataManager(GameMode gameMode);

  /// Forgets the last match, but keeps `moduleType` and `playType`.
  void Initialize();
  void Destroy();

  PlayModuleType GetDefaultModuleType() const;
  /// Lets the match begin as a report in text (`PlayType::Relay`) if the user does not take part in its first
  /// half-inning.
  void AdjustPlayType();
  bool ApplyGameLoader(Ptr<GameLoader> loader);
  void SetPlayStyle(PlayPart style) { setInfo.playStyle = style; }
  void SetPassInning(int inning) { setInfo.passInning = std::clamp(inning, 0, kRegulationInnings); }

  int gameNo() const { return setInfo.gameNo; }
  PlayPart playStyle() const { return setInfo.playStyle; }
  int passInning() const { return setInfo.passInning; }
  bool isWithDH() const { return setInfo.isWithDH; }
  bool isAllStar() const { return setInfo.isAllStar; }
  int awayTeamID() const;
  int homeTeamID() const;
  Ptr<TeamInfo> userTeamInfo() const;
  bool isQuickPlay() const { return playQuick && playType == PlayType::Relay; }
  bool isContinuGame() const;
  /// Returns `gameModeInfo`, the captions for the match's screens, as a `T`; null if it has another type.
  template <class T>
  Ptr<T> GetGameModeInfo() const {
    return gameModeInfo.As<T>();
  }

  const GameMode gameMode;
  /// The state of a match to be resumed; for a new match only its players' season records.
  Ptr<GameLoader> gameLoader;
  PlayType playType = PlayType::Play;
  bool playQuick = false;
  int playCount = 0, playRoster = 1;
  PlayModuleType moduleType;
  SetInfo setInfo;
  // These are never null.
  Ptr<TeamManager> teamMgr;
  Ptr<GameResult> gameResult;
  Ptr<GameReward> gameReward;
  Ptr<GameMission> gameMission;
  // The mode sets these before the match, if it needs them.
  Ptr<HRDerby> hrDerby;
  Ptr<GameModeInfo> gameModeInfo;
  bool isPanelty = false, isClubWarMatch = false;
  /// True while the user's season is in its post-season. Bunting then hangs in the stadium, whatever mode is played.
  bool isPostSeason = false;

 private:
  void ForgetMatch();
};

}  // namespace Match
