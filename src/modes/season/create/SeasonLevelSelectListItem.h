#pragma once

#include "ui/screens/UIBase.h"

class Label;
class SeasonRecommendInfoUI;
class Sprite;
struct SeasonSettingDifficult;
namespace Season {
struct CreateBaseInfo;
}

/// The card of one level of difficulty: how long its season is, the team power that it asks for, and what opens it.
class SeasonLevelSelectListItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Season::CreateBaseInfo& info, const SeasonSettingDifficult& row);
  void SetSelect(bool isSelected);

  Callback<> onClick;
  int level = 0;
  /// True if the server lets the user start the level. The lock on the card doesn't depend on this, but on how often
  /// the user has won the level before it.
  bool isOpen = false;

 private:
  void RefreshBackgroundEffect(bool bSelected);
  void OnClickItem() { onClick(); }

  Ref<Sprite> sprite_SeasonIcon, sprite_PrevSeasonIcon;
  Ref<Label> label_SeasonLevel, label_Round, label_OpenDesc;
  Ref<SeasonRecommendInfoUI> uiRecommend;
  Ref<Object> go_LockGroup, go_SelectGroup;
  bool isLocked = false;
};
