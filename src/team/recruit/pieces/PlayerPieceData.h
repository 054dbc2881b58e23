#pragma once

#include "app/helpers/ExpireTimer.h"
#include "team/recruit/pieces/PieceGrade.h"

/// The daily exchange offers a few players whom the user can make from pieces. This is what one of them costs, and how
/// many of his pieces the user has.
struct PieceExchangeInfo {
  bool IsExchangeActive() const { return havePiece >= needPiece; }
  /// Takes the pieces that the player costs; false, with nothing taken, if the user has too few.
  bool UpdateExchange();

  uint16_t needPiece = 0;
  int needGold = 0;
  uint16_t havePiece = 0;
  uint8_t exchangeCount = 0;
};

struct PiecePlayerInfo {
  uint8_t slotNo = 0;
  int playerUID = 0;
  uint8_t enchant = 0, rank = 0;
  int64_t auctionPrice = 0;
  PieceExchangeInfo pExcInfo;
};

/// The players whom the user can make from pieces today.
struct PlayerPieceData {
  /// Null for an empty slot.
  PiecePlayerInfo* FindPiecePlayer(uint8_t slotNo);
  /// Counts an exchange; false if the slot belongs to another player by now.
  bool TakeExchange(uint8_t slotNo, int playerUID, int usePiece);
  /// Sorts the players by how many of their pieces the user has, the most first.
  void SortPiecePlayerInfoList();
  int todayLimit() const { return todayMaxPiece + todayMaxAddPiece; }

  ExpireTimer expireTime;
  std::string pieceDesc;
  uint16_t todayPiece = 0, todayMaxPiece = 0;
  /// How much the user has raised the limit today.
  uint16_t todayMaxAddPiece = 0;
  std::vector<PiecePlayerInfo> pPlayerList;
};

/// What the recruiting lobby shows about pieces.
struct PieceLobbyInfo {
  uint8_t isEvent = 0;
  int expireSecond = 0;
  uint16_t exchangeCount = 0;
};

/// In the piece trade, the user puts pieces into a target until it is full, and then gets its reward. These are the
/// pieces in the targets, and the trade's event.
struct PossessPieceData {
  int eventNo = 0;
  ExpireTimer expireTime;
  /// The pieces in each target, by the target's id.
  std::map<int, PieceCounts> lstPiece;
};
