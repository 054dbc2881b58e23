#pragma once

#include "social/missions/achievements/AchievementManager.h"
#include "ui/screens/UIBase.h"

class Label;
class ProgressBar;
class Sprite;
namespace Unit {
class ItemUnitUI;
}

/// One entry of a column: an achievement, or the first of a group, which stands for it.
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
  /// What the next level of an achievement asks for and brings.
  void ShowNextLevel();
  void OnClick();

  Ref<Label> label_title, label_completecount;
  /// The badge with the level.
  Ref<Sprite> Complete;
  Ref<Object> sprite_select, sprite_rewardable, go_NextLevel;
  Ref<Label> label_desc, label_progress;
  Ref<ProgressBar> pb_progress;
  Ref<Unit::ItemUnitUI> itemUI;
  Type type{};
  Ptr<AchievementData> data;
  Callback<Type, Ptr<AchievementData>> action;
};
