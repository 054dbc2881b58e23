#pragma once

#include "app/tables/Table.h"
#include "cards/tables/CardLook.h"

struct PlayerDefineKindData : CardLook {
  int kindID = 0, pieceItemID = 0, stringID = 0;
  std::string dummyName;
  int marketRegister = 0, teamDeckYearJoker = 0, teamDeckTeamJoker = 0, auctionSearchJoker = 0;

  bool isNoTransfer() const { return marketRegister < 1; }
  bool isYearJoker() const { return teamDeckYearJoker > 0; }
  /// True if cards of this kind count towards a team badge of any club.
  bool isTeamJoker() const { return teamDeckTeamJoker > 0; }
  /// True if a market search for the players of any one club also finds cards of this kind.
  bool isAuctionJoker() const { return auctionSearchJoker > 0; }
};

/// The kinds of cards: their names, their look and what may be done with them.
class PlayerDefineKindTBL
    : public KeyedTable<PlayerDefineKindTBL, PlayerDefineKindData, &PlayerDefineKindData::kindID> {
 public:
  static const PlayerDefineKindData* GetKindData(int kind) { return Find(kind); }
  /// Despite its name, returns the name in the user's language.
  static std::string GetKindNameKor(int kind);
  static std::string GetKindNameEng(int kind) { return Find(kind) ? Find(kind)->dummyName : "-"; }
  static int GetPieceItemID(int kind) { return Find(kind) ? Find(kind)->pieceItemID : 0; }
  static bool GetIsNoTransfer(int kind) { return Find(kind) && Find(kind)->isNoTransfer(); }
  /// All but the kind of the user-created player.
  static std::vector<const PlayerDefineKindData*> GetListData();

 private:
  PlayerDefineKindData ReadRow(const Row& row) override;
};
