#pragma once

#include "standin/season/Derby.h"
#include "standin/season/GameInProgress.h"
#include "standin/season/PlayedGame.h"

struct SeasonScheduleData;
struct SeasonSettingDifficult;

namespace StandIn {

/// How a card feels; one that has not played yet is at its best.
struct CardForm {
  uint8_t condition = ToInt(ConditionState::Best);
  uint16_t stamina = MatchPlayer::kFullStamina;
  KEPT(condition, stamina)
};

/// The mission of the user's next game.
struct GameMission {
  int id = 0, goals = 0;
  uint8_t level = 0;
  /// 0 for the whole team.
  int playerID = 0;
  bool isAwakened = false;
  KEPT(id, goals, level, playerID, isAwakened)
};

/// A season mission, and the card that has achieved it as it was then.
struct MissionClear {
  int uniqueID() const { return created ? created->uniqueID : card.uniqueID; }

  int missionID = 0;
  Card card = {};
  /// Instead of a card, the player whom the user has made.
  std::optional<CreatedPlayer> created = {};
  KEPT(missionID, card, created)
};

/// A round's report, which counts only once the lines of all its games have followed it.
struct RoundReport {
  std::vector<PlayedGame> games;
  int mvpPlayerID = 0;
  Lines lines;
  std::set<int> clubsWithoutLines;
};

/// One season from its first round to its end.
struct RunningSeason {
  bool isOn() const { return stage != SeasonSeries::SeasonEnd; }
  const SeasonSettingDifficult& setting() const;
  /// Gold by the level's rate.
  int Scaled(int gold) const;
  CardForm FormOf(int uniqueID) const { return forms.contains(uniqueID) ? forms.at(uniqueID) : CardForm(); }
  /// The pitching slot whose turn it is; each series begins with the first.
  int StarterOf(int club) const;
  /// Whether the round opens with such an event, of which so many have been held.
  bool IsDue(uint8_t SeasonScheduleData::*event, int held) const;
  void MoveTo(SeasonSeries nextStage, int nextRound = 0);

  /// The user's own club.
  int teamID = 0;
  uint16_t year = 0;
  uint8_t level = 0, rosterNo = 1;
  SeasonSeries stage = SeasonSeries::SeasonEnd;
  /// From 0.
  uint8_t round = 0;
  uint8_t derbiesHeld = 0, allStarGamesHeld = 0;
  /// 0 until they are known. The second is the stage that the user lost, or one above the final for the champion.
  uint8_t pennantRaceRank = 0, seriesRank = 0;
  bool hasQualified = false;
  int actionPoints = 0;

  GameMission mission;
  uint8_t combo = 0;
  std::vector<MissionClear> clears;

  std::vector<PlayedGame> games;
  // Of the pennant race: by the unique ids of the user's cards, and by the ids of the computer's players.
  Lines mine, others;
  // By unique id.
  std::map<int, Streaks> streaks;
  std::map<int, CardForm> forms;

  GameInProgress game;
  Derby derby;
  std::optional<RoundReport> report;

  KEPT(teamID, year, level, rosterNo, stage, round, derbiesHeld, allStarGamesHeld, pennantRaceRank, seriesRank,
       hasQualified, actionPoints, mission, combo, clears, games, mine, others, streaks, forms, game, derby)
};

/// The user's season, and what the former ones have left.
struct Seasons {
  struct Career {
    Counters batting{}, pitching{};
    int wins = 0, losses = 0, draws = 0;
    KEPT(batting, pitching, wins, losses, draws)
  };

  /// Towards opening that level.
  int VictoriesFor(const SeasonSettingDifficult& level) const;
  bool IsOpen(const SeasonSettingDifficult& level) const;

  RunningSeason current;
  /// Of all pennant races, the current one too.
  Career career;
  /// By level: titles, or first places where there is no post-season.
  std::map<int, int> victories;
  std::set<int> levelsAnnounced;
  /// After a season was given up, the next one has to wait.
  DateTime opensAt;
  KEPT(current, career, victories, levelsAnnounced, opensAt)
};

}  // namespace StandIn
