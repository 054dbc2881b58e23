#pragma once

#include "league/MatchTypes.h"

class MyPlayerBase;
class PlayerBase;

namespace Match {

/// A batter in a home run contest, and his totals in all its rounds.
struct HRDerbyPlayer {
  /// Sets the condition of the card to normal.
  HRDerbyPlayer(Ptr<PlayerBase> card, int no, int tID, bool userCtrl);
  HRDerbyPlayer(Ptr<MyPlayerBase> created, int no, int tID, bool userCtrl);

  int playerID() const;
  int uniqueID() const;
  bool isMyPlayer() const;
  MatchId matchId() const { return {isMyPlayer() ? uniqueID() : playerID(), isMyPlayer()}; }
  void AddRecord(int count, float distance, int point, int combo);

  Ptr<PlayerBase> player;
  Ptr<MyPlayerBase> myPlayer;
  /// The batter's number in the contest, from 1; it decides whom he meets.
  int number;
  int teamID;
  bool isUserCtrl;
  /// The last round that the batter has won, or 0.
  int result = 0;
  int totalCount = 0, maxCombo = 0, totalPoint = 0;
  float maxDistance = 0;
};

struct HRDerbyPlayers {
  Ptr<HRDerbyPlayer> AddPlayer(Ptr<HRDerbyPlayer> player) { return players.emplace_back(std::move(player)); }
  Ptr<HRDerbyPlayer> GetPlayer(int number) const;
  Ptr<HRDerbyPlayer> FindUserControlPlayer() const;

  std::vector<Ptr<HRDerbyPlayer>> players;
};

/// A batter's turn in one pairing.
struct HRDerbyPlayerEx {
  static constexpr float kDefaultSeconds = 60;

  explicit HRDerbyPlayerEx(Ptr<HRDerbyPlayer> entrant) : player(std::move(entrant)), maxPoint(player->totalPoint) {}

  int number() const { return player->number; }
  bool isUserCtrl() const { return player->isUserCtrl; }
  bool isMyPlayer() const { return player->isMyPlayer(); }
  /// The batter's home runs in the whole contest, including this turn.
  int sumTotalCount() const { return player->totalCount + (isResult ? 0 : totalCount); }

  /// Prepares a rematch: resets the home runs and the time, but keeps the points, the home runs in a row, and the
  /// batter's concentration.
  void Reset();
  void SetSimul(int count, float distance) { simulCount = count, maxDistance = distance; }
  void SetHomerun(int count, float distance, int point = 0, int combo = 0);
  void AddHomerun(int count, float distance, int point = 0, int combo = 0) {
    SetHomerun(totalCount + count, distance, curPoint + point, curCombo + combo);
  }
  void SetPlaying(float second, float concentration) { remainTime = second, concentrate = concentration; }
  /// Sets the result. The turn is added to the batter's totals only once, even if this is called again.
  void SetResult(int noRound, int lead);

  Ptr<HRDerbyPlayer> player;
  /// The number of home runs that the computer's batter will hit in this turn.
  int simulCount = 0;
  int totalCount = 0;
  /// The longest and the latest distance of any batted ball, home run or not.
  float maxDistance = 0, curDistance = 0;
  int curPoint = 0, maxPoint, curCombo = 0, maxCombo = 0;
  /// By how many home runs the batter has won the pairing; negative if he has lost it.
  int result = 0;
  // The seconds and the concentration with which the batter begins this turn, or goes on with it after an interruption.
  float remainTime = kDefaultSeconds, concentrate = 0;
  bool isResult = false;
};

}  // namespace Match
