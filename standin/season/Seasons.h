#pragma once

#include "standin/season/Derby.h"
#include "standin/season/GameInProgress.h"
#include "standin/season/PlayedGame.h"

struct SeasonScheduleData;
struct SeasonSettingDifficult;

namespace StandIn {

/// A card's condition and stamina; both are at their best until the player has played.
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

/// A season mission, and the card that has achieved it, as the card was then.
struct MissionClear {
  int uniqueID() const { return created ? created->uniqueID : card.uniqueID; }

  int missionID = 0;
  Card card = {};
  /// The user-created player who has achieved the mission, instead of a card.
  std::optional<CreatedPlayer> created = {};
  KEPT(missionID, card, created)
};

/// The report of a round, in which each club plays a game. It only counts when the statistics of all these games have
/// arrived, too.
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
  /// Multiplies gold by the level's rate.
  int Scaled(int gold) const;
  CardForm FormOf(int uniqueID) const { return forms.contains(uniqueID) ? forms.at(uniqueID) : CardForm(); }
  /// The slot of the rotation whose turn it is; each series begins with the first.
  int StarterOf(int club) const;
  /// True if the round begins with that event, the derby or the all-star game; `held` is how many the season has had.
  bool IsDue(uint8_t SeasonScheduleData::* event, int held) const;
  void MoveTo(SeasonSeries nextStage, int nextRound = 0);

  /// The user's own club.
  int teamID = 0;
  uint16_t year = 0;
  uint8_t level = 0, rosterNo = 1;
  SeasonSeries stage = SeasonSeries::SeasonEnd;
  /// Counts from 0.
  uint8_t round = 0;
  uint8_t derbiesHeld = 0, allStarGamesHeld = 0;
  /// 0 until they are known. `seriesRank` is the stage that the user lost, or one above the final for the champion.
  uint8_t pennantRaceRank = 0, seriesRank = 0;
  bool hasQualified = false;
  int actionPoints = 0;

  GameMission mission;
  uint8_t combo = 0;
  std::vector<MissionClear> clears;

  std::vector<PlayedGame> games;
  // Statistics of the pennant race, keyed by the unique ids of the user's cards, and by the computer's player ids.
  Lines mine, others;
  // Keyed by unique id.
  std::map<int, Streaks> streaks;
  std::map<int, CardForm> forms;

  GameInProgress game;
  Derby derby;
  std::optional<RoundReport> report;

  KEPT(teamID, year, level, rosterNo, stage, round, derbiesHeld, allStarGamesHeld, pennantRaceRank, seriesRank,
       hasQualified, actionPoints, mission, combo, clears, games, mine, others, streaks, forms, game, derby)
};

/// The user's current season, and what earlier ones have left.
struct Seasons {
  struct Career {
    Counters batting{}, pitching{};
    int wins = 0, losses = 0, draws = 0;
    KEPT(batting, pitching, wins, losses, draws)
  };

  /// How often the user has won the level that opens this one.
  int VictoriesFor(const SeasonSettingDifficult& level) const;
  bool IsOpen(const SeasonSettingDifficult& level) const;

  RunningSeason current;
  /// The totals of all pennant races, including the current one.
  Career career;
  /// How often the user has won each level: its title, or first place where there is no post-season.
  std::map<int, int> victories;
  std::set<int> levelsAnnounced;
  /// When the next season may start; after one was given up, the user has to wait.
  DateTime opensAt;
  KEPT(current, career, victories, levelsAnnounced, opensAt)
};

}  // namespace StandIn
