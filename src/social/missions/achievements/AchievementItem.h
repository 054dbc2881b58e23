#pragma once

#include "social/missions/achievements/AchievementManager.h"
#include "ui/screens/UIBase.h"

class Label;
class Sprite;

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
  void OnClick();

  Ref<Label> label_title, label_completecount;
  /// The badge with the level.
  Ref<Sprite> Complete;
  Ref<Object> sprite_select, sprite_rewardable;
  Type type{};
  Ptr<AchievementData> data;
  Callback<Type, Ptr<AchievementData>> action;
};
