#pragma once

#include "ui/screens/UIBase.h"

class Label;
class ProgressBar;
class Sprite;
struct SeasonGameMissionComboRewardData;
namespace Unit {
class ItemUnitUI;
}

enum class MissionMark { None, Achieved, Failed };
void ShowMissionMark(const Ref<Sprite>& sprite, MissionMark mark);

/// One of the rewards for fulfilling several missions in a row, at its place on the bar.
class SeasonMatchMissionItemSlotUI : public Component {
 public:
  void Describe(Fields& f) override;
  void Apply(const SeasonGameMissionComboRewardData& step, bool isReached, MissionMark mark);

 private:
  Ref<Sprite> sprite_Arrow, sprite_Achieve;
  Ref<Label> label_Round;
  Ref<Unit::ItemUnitUI> uxRewardItem;
};

/// How many missions the user has fulfilled in a row, as a bar, with the rewards along it.
class SeasonMatchMissionComboUI : public UIBase {
 public:
  void Describe(Fields& f) override;

  /// After a failed mission, `combo` is how many the user had fulfilled in a row before it.
  void Apply(int combo, MissionMark outcome, int level);

 private:
  Ref<Label> label_ComboCount;
  Ref<Sprite> sprite_ThumbBox, sprite_ThumbArrow, sprite_ProgressBox;
  Ref<ProgressBar> progressBar_Rate;
  std::vector<Ref<SeasonMatchMissionItemSlotUI>> uiItem;
  float barLength = 0;
};
