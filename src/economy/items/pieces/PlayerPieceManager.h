#pragma once

/// The user's state in the exchange of player pieces.
class PlayerPieceManager : public Singleton<PlayerPieceManager> {
 public:
  void Initialize() { Destroy(); }
  void Destroy() { currEnablePieceExchangeCount = selectedPlayerPieceSlotNo = 0; }

  int currEnablePieceExchangeCount = 0, selectedPlayerPieceSlotNo = 0;
};
