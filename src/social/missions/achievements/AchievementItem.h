#pragma once

#include "social/missions/achievements/AchievementManager.h"
#include "ui/screens/UIBase.h"

class Label;
class ProgressBar;
class Sprite;
namespace Unit {
class ItemUnitUI;
}

/// One entry of a column: an achievement, or the first of a group, which stands for the whole group.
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
  /// Shows what the next level asks for and what it brings.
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
