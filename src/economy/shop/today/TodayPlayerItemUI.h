#pragma once

#include "ui/screens/UIBase.h"

class FrontCardItem;
class Label;
class PlayerBase;
class Tween;
struct TodayPlayerInfo;

/// One of the players on offer today, with his market price.
class TodayPlayerItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const TodayPlayerInfo& info);
  /// Shows another player in place of the previous one, with an animation.
  void Refresh(const TodayPlayerInfo& info);
  void SetSelectCard(bool isSelect);

  Callback<const Ptr<PlayerBase>&> onClickCard;

 private:
  Ref<FrontCardItem> uiCard;
  Ref<Object> go_SetDim;
  Ref<Label> label_Price;
  Ref<Tween> ani_Refresh;
};
