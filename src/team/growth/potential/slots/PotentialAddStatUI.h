#pragma once

#include "cards/PlayerEnums.h"

class EffectSlot;
class Label;
class PlayerBase;
class PotentialAddStat;
class Sprite;
struct TweenPosition;

/// One stat of a card, with a mark for each step of its potential.
class PotentialAddStatUI : public Component {
 public:
  void Describe(Fields& f) override;
  /// If `action` is set, the row can be chosen, and also marks the steps that a ticket can open.
  void SetAction(Callback<PlayerAddStat> action);
  void SetSlot(PlayerBase& player, PlayerAddStat stat);
  /// Empties the row and stops its effects.
  void Clear();
  void ClearGrowStep();

  /// `nextSlot` pulses; it counts from 0.
  void SetSelect(bool value, std::optional<int> nextSlot = {});
  void SetShuffling(bool value);
  void PlayGrowResultEffect(bool success);
  void PlayEffectSlotSuccess(int curGrowStep);
  void PlayEffectSlotFail(int prevGrowStep);
  void SetExpendEffect(int slot);

  PlayerAddStat statType = PlayerAddStat::Max;
  std::vector<Ref<EffectSlot>> effectSlots;

 private:
  void SetSlot(const PotentialAddStat& record);
  void OnClickItem() { onClickAction(statType); }

  Ref<Label> label_StatName, label_StatValue;
  Ref<Sprite> sprite_Check;
  Ref<Object> go_Selected, go_MaxPlace, obj_Max, effSuccess, effFail;
  Ref<TweenPosition> effShuffle;
  Callback<PlayerAddStat> onClickAction;
};
