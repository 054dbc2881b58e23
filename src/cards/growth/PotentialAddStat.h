#pragma once

#include "cards/PlayerEnums.h"

/// One of the steps in which the potential of a stat grows.
struct PotentialSlot {
  uint8_t step = 0;
  bool isOpen = false, isGrown = false;
};

/// The potential of one stat of an awakened card. A step has to be open before it can be grown, and each grown step
/// raises the stat. Extra slots are steps that were opened for tickets.
class PotentialAddStat {
 public:
  explicit PotentialAddStat(PlayerAddStat stat, uint8_t open = 0, uint8_t grown = 0);

  static bool IsPitcherStat(PlayerAddStat type) {
    return type >= PlayerAddStat::P_Stamina && type <= PlayerAddStat::P_Power;
  }

  uint8_t openSum() const { return openStep + openEXSlot; }
  uint8_t grownSum() const { return grownStep + growExSlot; }
  bool growable() const { return grownSum() < openSum(); }
  const PotentialSlot& operator[](int idx) const { return At(lstSlots, idx); }

  void SetOpen(uint8_t step);
  void SetGrown(uint8_t step);
  void SetExSlot(int open, int dev);
  void RefreshAbleExCount();

  PlayerAddStat addStat;
  uint8_t openStep = 0, grownStep = 0;
  bool isPitcherStat;
  int ableEXSlot = 0, openEXSlot = 0, growExSlot = 0;
  std::vector<PotentialSlot> lstSlots;
};
