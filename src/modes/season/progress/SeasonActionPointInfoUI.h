#pragma once

#include "engine/scene/Component.h"
#include "user/items/ItemUnit.h"

class Label;
class ProgressBar;
class RewardRowUI;
class Sprite;
struct SeasonInfo;

/// The user's action points on a gauge, the rewards along it, and the plays that earn such points.
class SeasonActionPointInfoUI : public Component {
 public:
  static std::vector<ItemUnit> ReachedRewards(const SeasonInfo& sInfo);

  void Describe(Fields& f) override;
  void Apply(const SeasonInfo& sInfo);

 private:
  struct RewardStepSlotUI {
    /// Spans the gauge from its start to the points that earn this reward.
    Ref<Object> slot_root, goItem;
    Ref<Label> label_point;
    Ref<Sprite> sprite_point;
    void Describe(Fields& f);
  };
  struct PointInfoSlotUI {
    Ref<Object> slot_root;
    Ref<Label> label_type, label_value;
    void Describe(Fields& f);
  };

  void SetActionPointStep(int level, int userActionPoint);
  void SetActionPointDesc();

  Ref<Label> label_point;
  Ref<ProgressBar> slider_point;
  Ref<RewardRowUI> uxRewardItems;
  std::vector<RewardStepSlotUI> uxRewardStepSlots;
  std::vector<PointInfoSlotUI> uxActionPointInfo;
};
