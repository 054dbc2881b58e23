#pragma once

/// The user's turns at the roulette.
class RouletteManager : public Singleton<RouletteManager> {
 public:
  void Initialize() { Destroy(); }
  void Destroy() { freeRouletteCount = 0; }

  uint8_t freeRouletteCount = 0;
};
