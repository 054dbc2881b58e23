#pragma once

#include "team/recruit/pieces/PlayerPieceData.h"

/// The user's state in the daily exchange of pieces for players, and in the trade of pieces for rewards.
class PlayerPieceManager : public Singleton<PlayerPieceManager> {
 public:
  void Initialize() { Destroy(); }
  void Destroy();

  void SetPieceLobbyInfo(const PieceLobbyInfo& info) { pieceLobbyInfo = info; }
  void SetPlayerPieceData(PlayerPieceData data) { playerPieceData = std::move(data); }
  void SetPieceEventData(int eventNo, int seconds);
  /// The pieces that the user has put in so far for that reward of the trade.
  PieceCounts GetPieceData(int uniqueID) const;
  /// The player in the chosen slot; null if today's offer has no such slot.
  const PiecePlayerInfo* GetSelectedPlayerPieceData();
  /// Whether the user can once more raise the number of pieces that they may exchange today.
  bool IsEnableMaxPieceExpand() const;

  PieceLobbyInfo pieceLobbyInfo;
  PlayerPieceData playerPieceData;
  PossessPieceData possessPieceData;
  /// The slot of the daily exchange that the user chose last.
  uint8_t selectedPlayerPieceSlotNo = 0;
};
