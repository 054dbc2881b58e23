#pragma once

#include "match/core/MatchTypes.h"

class MyPlayerBase;
class PlayerBase;

namespace Match {

/// An entrant of a home run contest, and what he has done in all of it.
struct HRDerbyPlayer {
  /// The card's condition becomes normal.
  HRDerbyPlayer(Ptr<PlayerBase> card, int no, int tID, bool userCtrl);
  HRDerbyPlayer(Ptr<MyPlayerBase> created, int no, int tID, bool userCtrl);

  int playerID() const;
  int uniqueID() const;
  bool isMyPlayer() const;
  MatchId matchId() const { return {isMyPlayer() ? uniqueID() : playerID(), isMyPlayer()}; }
  void AddRecord(int count, float distance, int point, int combo);

  Ptr<PlayerBase> player;
  Ptr<MyPlayerBase> myPlayer;
  /// His seed, from 1.
  int number;
  int teamID;
  bool isUserCtrl;
  /// The last round that he has won, or 0.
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

/// An entrant's at-bat in one pairing.
struct HRDerbyPlayerEx {
  static constexpr float kDefaultSeconds = 60;

  explicit HRDerbyPlayerEx(Ptr<HRDerbyPlayer> entrant) : player(std::move(entrant)), maxPoint(player->totalPoint) {}

  int number() const { return player->number; }
  bool isUserCtrl() const { return player->isUserCtrl; }
  bool isMyPlayer() const { return player->isMyPlayer(); }
  /// His home runs in the contest, with those of this at-bat.
  int sumTotalCount() const { return player->totalCount + (isResult ? 0 : totalCount); }

  /// Keeps points, combos and concentration.
  void Reset();
  void SetSimul(int count, float distance) { simulCount = count, maxDistance = distance; }
  void SetHomerun(int count, float distance, int point = 0, int combo = 0);
  void AddHomerun(int count, float distance, int point = 0, int combo = 0) {
    SetHomerun(totalCount + count, distance, curPoint + point, curCombo + combo);
  }
  void SetPlaying(float second, float concentration) { remainTime = second, concentrate = concentration; }
  /// An at-bat adds to the entrant's totals once, however often its round is settled.
  void SetResult(int noRound, int lead);

  Ptr<HRDerbyPlayer> player;
  /// The home runs that a computer's batter is going to hit.
  int simulCount = 0;
  int totalCount = 0;
  /// Of all batted balls, not only of home runs.
  float maxDistance = 0, curDistance = 0;
  int curPoint = 0, maxPoint, curCombo = 0, maxCombo = 0;
  /// His lead, once settled.
  int result = 0;
  // At the start, or where the at-bat was broken off.
  float remainTime = kDefaultSeconds, concentrate = 0;
  bool isResult = false;
};

}  // namespace Match
