#pragma once

#include "match/modules/homerun/HRDerbyPlayer.h"

namespace Match {

/// Two batters who meet in one round of a home run derby.
struct HRDerbyRound {
  using Side = Ptr<HRDerbyPlayerEx>;

  HRDerbyRound(int noRound, int pIndex, int aIndex, int hIndex)
      : noRound(noRound), playIndex(pIndex), awayIndex(aIndex), homeIndex(hIndex) {}

  bool isValid() const { return awayPlayer && homePlayer; }
  bool isDraw() const { return isValid() && awayPlayer->totalCount == homePlayer->totalCount; }
  bool IsBetween(int noAwayPlayer, int noHomePlayer) const {
    return isValid() && awayPlayer->number() == noAwayPlayer && homePlayer->number() == noHomePlayer;
  }
  Side GetWinner() const;
  // These return null if the user does not take part in this pairing.
  Side GetUserPlayer() const { return SideWhere(true); }
  Side GetAIPlayer() const { return SideWhere(false); }

  // These change nothing if `player` is null.
  Side SetAwayPlayer(const Ptr<HRDerbyPlayer>& player) { return Place(awayPlayer, player); }
  Side SetHomePlayer(const Ptr<HRDerbyPlayer>& player) { return Place(homePlayer, player); }
  void OnPlaying() { isPlaying = true; }
  /// Decides the pairing by the home runs. Returns false for a draw, or if a batter is missing.
  bool OnResult();

  int noRound, playIndex;
  /// In the first round, these are the numbers of the two batters. Later, each is the `playIndex` of a pairing in the
  /// round before, whose winner comes here.
  int awayIndex, homeIndex;
  bool isPlaying = false, isResult = false, isUserCtrl = false;
  Side awayPlayer, homePlayer;

 private:
  Side SideWhere(bool isUsers) const;
  Side Place(Side& side, const Ptr<HRDerbyPlayer>& player);
};

/// A past pairing as the server reports it.
struct HRDerbyRoundResult {
  int roundNumber = 0, homeNoPlayer = 0, awayNoPlayer = 0, homeHRCount = 0, awayHRCount = 0;
};

/// All pairings of a home run derby, which is a knock-out contest.
struct HRDerbyRounds {
  using Round = Ptr<HRDerbyRound>;

  /// Adds a pairing, or returns the one that is already there.
  Round AddRound(int noRound, int pIndex, int aIndex, int hIndex);
  Round GetRound(int noRound, int pIndex) const;
  Round FindRound(int noRound, int noAwayPlayer, int noHomePlayer) const;
  std::vector<Round> GetRounds(int noRound, bool isSkipUserCtrl) const;
  bool IsRoundEnd(int noRound) const;
  Ptr<HRDerbyPlayer> GetRoundWinner(int noRound, int pIndex) const;

  /// Puts the batter into the pairing of the first round that has his number.
  bool SetPlayer(const Ptr<HRDerbyPlayer>& player) { return Place(1, player->number, player); }
  /// Puts the winner of a pairing into the next round.
  bool SetPlayer(const HRDerbyRound& prev_round);
  /// Decides all pairings of the round and puts the winners into the next. Returns false at the first draw.
  bool RoundFinish(int noRound);

  int noMaxRound = 0;
  std::vector<Round> rounds;

 private:
  bool Place(int noRound, int index, const Ptr<HRDerbyPlayer>& player);
};

}  // namespace Match
