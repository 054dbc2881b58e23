#pragma once

#include "ui/screens/UIBase.h"

class Button;
class CardUI;
class EventInfoUI;
class ExpGauge;
class Label;
class MaterialChoice;
class MaterialListUI;
class Sprite;

/// Shows the cards and items that the user has chosen to give up for a card's awakening, and the experience that they
/// bring.
class ChargeExpUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  bool Shuts() override;
  /// The first two callbacks are called with a card's unique id, the last with an item's id.
  void Initialize(Callback<int> onClickTarget, Callback<int> onClickSrcCard, Callback<int> onClickItem);
  void Apply(const MaterialChoice& choice);

 private:
  void SetFull(bool isFull);
  void OnEventInfo();

  Ref<CardUI> target;
  Ref<Sprite> sprite_Leath_L, sprite_Leath_R;
  Ref<ExpGauge> progress_Current, progress_Charging;
  Ref<Label> label_Price, label_Count;
  Ref<MaterialListUI> uiMatList;
  Ref<Button> btnUseExpItem, btnChargeExp, btnOpenSelectStaff;
  Ref<Object> goEvt;
  Ref<EventInfoUI> uiEvtInfo;
};
