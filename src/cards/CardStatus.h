#pragma once

#include "app/helpers/BitFlag.h"
#include "cards/StatUnit.h"

/// A card's stats. Each source of them, such as enchant or training, has a layer of its own. A mask selects the layers
/// to add up.
class CardStatus {
 public:
  CardStatus() = default;
  explicit CardStatus(const PlayerData& playerData);
  /// The copy has layers of its own.
  CardStatus(const CardStatus& other);
  CardStatus& operator=(const CardStatus&) = delete;

  static Bit32Flag MaskOf(std::initializer_list<StatusCategory> layers);
  /// Clamps to the game's stat range.
  static int LimitStat(int stat);

  /// Counts a layer in the stats. With `bOver` it also counts in the overall, and with `bUnGrow` in the stats that a
  /// user-created player has without his growth.
  void Add(StatusCategory key, bool bOver, bool bUnGrow);
  /// Takes a layer out of the overall; it still counts in the stats.
  void Remove(StatusCategory key);
  StatUnit& operator[](StatusCategory key) const;

  Bit32Flag statusFlag() const { return statFlag; }
  Bit32Flag overallFlag() const { return overFlag; }
  Bit32Flag unGrowFlag() const { return ungrowFlag; }

  int GetStat(PlayerAddStat statType, Bit32Flag flag) const;
  /// The average of the pitch's four values.
  int GetStat(PitchType pitchType, Bit32Flag flag) const;
  int GetStat(PitchType pitchType, PlayerAddStat statType, Bit32Flag flag) const;
  int GetContactStat(Bit32Flag flag) const;

  int GetBatterOverall(Bit32Flag flag) const { return SumsFor(flag).batterOverall; }
  int GetPitcherOverall(Bit32Flag flag) const { return SumsFor(flag).pitcherOverall; }
  int GetBatterPower(Bit32Flag flag) const { return SumsFor(flag).batterPower; }
  int GetPitcherPower(Bit32Flag flag) const { return SumsFor(flag).pitcherPower; }
  void UpdateStatus(Bit32Flag flag) const;
  void OnRefresh() const { isUpdate = true, ++revision_; }
  /// Grows with every change of a layer or a mask.
  unsigned revision() const { return revision_; }

 private:
  struct Sums {
    int pitcherOverall, batterOverall, pitcherPower, batterPower;
  };

  const Sums& SumsFor(Bit32Flag flag) const {
    if (isUpdate || adjustFlag.value != flag.value) UpdateStatus(flag);
    return sums_;
  }
  template <class Read>
  int Sum(Bit32Flag flag, Read read) const;

  /// The pitches that a new layer gets. Layers are created on first use, because most cards need only a few.
  StatUnit::PitchIDs pitchIDs_{};
  mutable std::array<std::unique_ptr<StatUnit>, ToInt(StatusCategory::Max)> arrStatus;
  Bit32Flag statFlag, overFlag, ungrowFlag;
  mutable Bit32Flag adjustFlag;
  mutable Sums sums_{};
  mutable bool isUpdate = true;
  mutable unsigned revision_ = 0;
};
