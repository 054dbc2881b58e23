#pragma once

/// What the recruit lobby says about pieces.
struct PieceLobbyInfo {
  uint8_t isEvent = 0;
  int expireSecond = 0;
  uint16_t exchangeCount = 0;
};

/// The user's state in the exchange of player pieces.
// Partial: only what the login, the main menu and the card screens need.
class PlayerPieceManager : public Singleton<PlayerPieceManager> {
 public:
  void Initialize() { Destroy(); }
  void Destroy() { currEnablePieceExchangeCount = selectedPlayerPieceSlotNo = 0; }

  void SetPieceLobbyInfo(const PieceLobbyInfo& info) { pieceLobbyInfo = info; }

  PieceLobbyInfo pieceLobbyInfo;
  int currEnablePieceExchangeCount = 0, selectedPlayerPieceSlotNo = 0;
};
