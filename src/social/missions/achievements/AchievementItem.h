#pragma once

#include "social/missions/achievements/AchievementManager.h"
#include "ui/screens/UIBase.h"

class Label;
class ProgressBar;
class Sprite;
namespace Unit {
class ItemUnitUI;
}

/// The achievement screen has three columns, from large groups to single achievements. This is one entry: a single
/// achievement, or the first one of a group, which represents the whole group.
class AchievementItem : public UIBase {
 public:
  using Type = ELEMENT_ACHIEVEMENT_TYPE;

  void Describe(Fields& f) override;
  void Apply(Type _type, Ptr<AchievementData> _data, Callback<Type, Ptr<AchievementData>> _action);
  void Refresh();
  void Select(const Ptr<AchievementData>& selected);

 private:
  void ShowLevel(int level, bool isComplete);
  void ShowProgress(int done, int goal);
  /// Shows what the next level requires, and its reward.
  void ShowNextLevel();
  void OnClick();

  Ref<Label> label_title, label_completecount;
  /// The badge with the number of the level.
  Ref<Sprite> Complete;
  Ref<Object> sprite_select, sprite_rewardable, go_NextLevel;
  Ref<Label> label_desc, label_progress;
  Ref<ProgressBar> pb_progress;
  Ref<Unit::ItemUnitUI> itemUI;
  Type type{};
  Ptr<AchievementData> data;
  Callback<Type, Ptr<AchievementData>> action;
};
