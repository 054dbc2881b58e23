#pragma once

#include "match/core/PlayType.h"
#include "match/modules/results/MyPlayerPlayPointManager.h"
#include "modes/season/SeasonLobbyInfo.h"

GAME_ENUM(SeasonStatus, int, None, Create, Playing, Result, Ending, MatchStart = 11, MatchFinish, MatchResult,
          MatchResultEx, Load_Info = 20, Load_MyRecord, Load_AIRecord, Load_Schedule, HRDerbyStart = 30, HRDerbyPlaying,
          HRDerbyFinish, HRDerbyResult)

/// Where the user's season stands, and how the user likes to play it.
// Partial: only what the login, the main menu and the card screens need.
class SeasonManager : public Singleton<SeasonManager> {
 public:
  void Initialize() { Destroy(); }
  void Destroy();
  /// Reads the choices kept on the device; after the rosters have arrived.
  void RegLoad();

  /// The server only knows best until the client has a summary of its own; the event and the wait are always its word.
  void UpdateLobby(const Season::SeasonLobbyInfo& told);

  bool isPennantRace() const { return series == SeasonSeries::PennantRace || series == SeasonSeries::PennantResult; }
  bool isPostSeason() const { return series >= SeasonSeries::PostSeason_C && series <= SeasonSeries::PostSeason_S; }

  SeasonSeries series = SeasonSeries::None;
  SeasonStatus status = SeasonStatus::None;
  Season::SeasonLobbyInfo lobbyInfo;
  Match::PlayType playType = Match::PlayType::View;
  Match::PlayPart playStyle = Match::PlayPart::All;
  int playRoster = 1, playCount = 0, passInning = 0, quickCount = 0, simulCount = 0;
  Match::MyPlayerPlayPointManager myPlayerPlayPointMgr;
};
