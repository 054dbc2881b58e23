#pragma once

#include "match/core/GameScore.h"
#include "match/records/PlayerRecorder.h"

class TeamRecord;

namespace Match {

class Team;

/// The recorders of one side of a match, and that side's line on the scoreboard.
class TeamRecorder : public Tracked {
 public:
  /// Gives every player of the team a recorder; `gsRecord` must last until `Destroy`.
  void Initialize(const Team& team, BaseRecord& gsRecord);
  void Destroy() { *this = {}; }
  void Reset();
  Ptr<PlayerRecorder> NewPlayerRecorder(const PlayerBase& player, bool withStreaks);

  void GameStart(const Team& team);
  void GameEnd();
  /// Rebuilds the line from the players' counters, for a resumed match.
  void RefreshRecords();
  /// Copies of the records of all who have played.
  Ptr<TeamRecord> GetTeamRecord() const;

  // Pitchers are numbered in the order in which they came into the game, from 1 for the starter.
  Ref<PlayerRecorder> GetPitcherByOrder(int order) const;
  int MaxPitcherOrder() const;
  /// The number of the last pitcher who has faced a batter.
  int MaxPitcherOrderForLosePitcher() const;

  void AddHits(int value) { AddToLine(&BaseRecord::hits, value); }
  void AddBaseOnBalls(int value) { AddToLine(&BaseRecord::balls, value); }
  void AddError(int value) { AddToLine(&BaseRecord::errors, value); }

  bool isUser = false;
  int userID = 0, teamID = 0;
  /// A reliever in line for the save gets a hold if he is replaced after at least this many outs.
  int holdCondition = 0;
  BaseRecord* record = nullptr;
  std::vector<Ptr<PlayerRecorder>> playerRecorders;

 private:
  void AddToLine(int BaseRecord::* column, int value) {
    if (record) record->*column += value;
  }
};

}  // namespace Match
