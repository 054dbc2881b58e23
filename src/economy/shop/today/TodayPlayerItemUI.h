#pragma once

#include "ui/screens/UIBase.h"

class FrontCardItem;
class Label;
class PlayerBase;
class Tween;
struct TodayPlayerInfo;

/// One of the cards on offer today, with what it is worth.
class TodayPlayerItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const TodayPlayerInfo& info);
  /// The same for a card that takes the place of another.
  void Refresh(const TodayPlayerInfo& info);
  void SetSelectCard(bool isSelect);

  Callback<const Ptr<PlayerBase>&> onClickCard;

 private:
  Ref<FrontCardItem> uiCard;
  Ref<Object> go_SetDim;
  Ref<Label> label_Price;
  Ref<Tween> ani_Refresh;
};
