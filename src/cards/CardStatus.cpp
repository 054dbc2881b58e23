/*
 * Adds up a card's stats from its layers, where bit n of a mask selects layer n. Single stats are
 * summed anew on each call, while overalls and powers are kept in `sums_` for one mask at a time.
 * `OnRefresh` marks those sums as outdated.
 */
#include "cards/CardStatus.h"

#include "app/tables/constants/GameCommonTBL.h"
#include "cards/PlayerData.h"

namespace {
int MaxStat() { return GameCommonTBL::GetData(GameCommonData::DefaultStatMax); }
}  // namespace

CardStatus::CardStatus(const PlayerData& playerData) {
  std::ranges::transform(playerData.pitchStat, pitchIDs_.begin(), &PlayerPitchStat::pitchID);
}

CardStatus::CardStatus(const CardStatus& other)
    : pitchIDs_(other.pitchIDs_), statFlag(other.statFlag), overFlag(other.overFlag), ungrowFlag(other.ungrowFlag) {
  for (int index = 0; index < Count(arrStatus); ++index) {
    // Goes through `operator[]` so that the copy gets a layer of its own, whose creation needs
    // `pitchIDs_` to be set already. The cached sums aren't copied and start out outdated.
    if (other.arrStatus[index]) (*this)[StatusCategory{index}] = *other.arrStatus[index];
  }
}

Bit32Flag CardStatus::MaskOf(std::initializer_list<StatusCategory> layers) {
  Bit32Flag mask;
  for (StatusCategory layer : layers) mask.Active(ToInt(layer));
  return mask;
}

int CardStatus::LimitStat(int stat) {
  return std::max(std::min(stat, MaxStat()), GameCommonTBL::GetData(GameCommonData::DefaultStatMin));
}

void CardStatus::Add(StatusCategory key, bool bOver, bool bUnGrow) {
  statFlag.Active(ToInt(key));
  if (bOver) overFlag.Active(ToInt(key));
  if (bUnGrow) ungrowFlag.Active(ToInt(key));
  OnRefresh();
}

void CardStatus::Remove(StatusCategory key) {
  overFlag.Remove(ToInt(key));
  OnRefresh();
}

// Creates a missing layer even on a const object. The callback keeps `this`, so a layer must not
// be handed to another `CardStatus`.
StatUnit& CardStatus::operator[](StatusCategory key) const {
  auto& layer = At(arrStatus, key);
  if (!layer) {
    layer = std::make_unique<StatUnit>(StatUnit::Build(pitchIDs_));
    layer->onRefresh = [this] { OnRefresh(); };
  }
  return *layer;
}

// Skips missing layers instead of creating them. The sum isn't clamped; callers do that.
template <class Read>
int CardStatus::Sum(Bit32Flag flag, Read read) const {
  int sum = 0;
  for (int index = 0; index < Count(arrStatus); ++index) {
    if (flag[index] && arrStatus[index]) sum += read(*arrStatus[index]);
  }
  return sum;
}

// Clamps the total, not each layer: with a maximum of 100, layers of 80 and 40 give 100.
int CardStatus::GetStat(PlayerAddStat statType, Bit32Flag flag) const {
  return LimitStat(Sum(flag, [&](const StatUnit& layer) { return layer.Get(statType); }));
}

int CardStatus::GetStat(PitchType pitchType, Bit32Flag flag) const {
  // A pitch that the base layer lacks gives 0 without clamping, so the minimum stat can't lift it.
  if (!(*this)[StatusCategory::Base].GetPitch(pitchType)) return 0;
  return LimitStat(Sum(flag, [&](const StatUnit& layer) { return layer.Get(pitchType); }));
}

int CardStatus::GetStat(PitchType pitchType, PlayerAddStat statType, Bit32Flag flag) const {
  return LimitStat(Sum(flag, [&](const StatUnit& layer) { return layer.Get(pitchType, statType); }));
}

int CardStatus::GetContactStat(Bit32Flag flag) const {
  return LimitStat(GetStat(PlayerAddStat::B_LContact, flag) + GetStat(PlayerAddStat::B_RContact, flag));
}

void CardStatus::UpdateStatus(Bit32Flag flag) const {
  // Rounds down and caps only at the top: a power of 500 gives 71, from 71.4.
  auto overall = [](int power) { return std::min(TruncToInt(std::floor(power / 7.f)), MaxStat()); };
  int pitcherPower = Sum(flag, [](const StatUnit& layer) { return layer.Get(true); });
  int batterPower = Sum(flag, [](const StatUnit& layer) { return layer.Get(false); });
  sums_ = {overall(pitcherPower), overall(batterPower), pitcherPower, batterPower};
  // Remembers the mask of these sums; asking for another one recalculates them.
  adjustFlag = flag;
  isUpdate = false;
}
