#pragma once

/// The user's turns at the roulette.
// Partial: only what the login, the main menu and the card screens need.
class RouletteManager : public Singleton<RouletteManager> {
 public:
  void Initialize() { Destroy(); }
  void Destroy() { freeRouletteCount = 0; }

  uint8_t freeRouletteCount = 0;
};
