#pragma once

#include "economy/ads/ADBingoData.h"
#include "ui/screens/UIBase.h"

class Label;

/// A slot of the bingo board. The user completes a slot by watching an advert.
class BingoItem : public UIBase {
 public:
  using State = ADBingoData::BingoItemState;

  void Describe(Fields& f) override;
  void Apply(int newIndex, State state);
  /// Marks the slot as chosen; only open slots can be chosen.
  void SetSelect(bool isSelect);
  void OnClickItem();

  Callback<int> onClick;

 private:
  Ref<Object> go_Base, go_Active, go_EnableTouch, go_Select, go_Complete;
  Ref<Label> label_Number;
  int index = 0;
  State bingoState = State::None;
};
