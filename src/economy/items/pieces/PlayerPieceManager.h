#pragma once

/// The user's state in the exchange of player pieces.
// Partial: only what the login, the main menu and the card screens need.
class PlayerPieceManager : public Singleton<PlayerPieceManager> {
 public:
  void Initialize() { Destroy(); }
  void Destroy() { currEnablePieceExchangeCount = selectedPlayerPieceSlotNo = 0; }

  int currEnablePieceExchangeCount = 0, selectedPlayerPieceSlotNo = 0;
};
