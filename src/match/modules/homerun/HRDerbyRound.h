#pragma once

#include "match/modules/homerun/HRDerbyPlayer.h"

namespace Match {

/// One pairing of a bracket.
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
  // Both empty in a pairing without the user.
  Side GetUserPlayer() const { return SideWhere(true); }
  Side GetAIPlayer() const { return SideWhere(false); }

  // Without an entrant the side stays as it is.
  Side SetAwayPlayer(const Ptr<HRDerbyPlayer>& player) { return Place(awayPlayer, player); }
  Side SetHomePlayer(const Ptr<HRDerbyPlayer>& player) { return Place(homePlayer, player); }
  void OnPlaying() { isPlaying = true; }
  /// Settles it; false for a draw, and for a missing side.
  bool OnResult();

  int noRound, playIndex;
  /// In the first round the entrants' numbers, later the play indexes of the pairings whose winners meet here.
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

/// A knock-out bracket.
struct HRDerbyRounds {
  using Round = Ptr<HRDerbyRound>;

  /// Gives the one that is there already, if there is one.
  Round AddRound(int noRound, int pIndex, int aIndex, int hIndex);
  Round GetRound(int noRound, int pIndex) const;
  Round FindRound(int noRound, int noAwayPlayer, int noHomePlayer) const;
  std::vector<Round> GetRounds(int noRound, bool isSkipUserCtrl) const;
  bool IsRoundEnd(int noRound) const;
  Ptr<HRDerbyPlayer> GetRoundWinner(int noRound, int pIndex) const;

  /// Into the first round, by his number.
  bool SetPlayer(const Ptr<HRDerbyPlayer>& player) { return Place(1, player->number, player); }
  /// Moves the winner of a settled pairing on.
  bool SetPlayer(const HRDerbyRound& prev_round);
  /// Settles the round and fills the next; stops at the first draw.
  bool RoundFinish(int noRound);

  int noMaxRound = 0;
  std::vector<Round> rounds;

 private:
  bool Place(int noRound, int index, const Ptr<HRDerbyPlayer>& player);
};

}  // namespace Match
