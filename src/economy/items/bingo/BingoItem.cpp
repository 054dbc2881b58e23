#include "economy/items/bingo/BingoItem.h"

#include "app/sound/AppSound.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("BoxUI/Advertisement/BingoItem", BingoItem)

void BingoItem::Describe(Fields& f) {
  FIELDS(go_Base, go_Active, go_EnableTouch, go_Select, go_Complete, label_Number);
  METHOD(OnClickItem);
}

void BingoItem::Apply(int newIndex, State state) {
  index = newIndex;
  bingoState = state;
  UIUtil::SetLabel(label_Number, std::to_string(index + 1));
  UIUtil::SetActive(go_Base, state == State::Base);
  UIUtil::SetActive(go_Active, state != State::Base);
  UIUtil::SetActive(go_Complete, state == State::Complete);
  SetSelect(false);
}

void BingoItem::SetSelect(bool isSelect) {
  UIUtil::SetActive(go_EnableTouch, bingoState == State::Open && !isSelect);
  UIUtil::SetActive(go_Select, bingoState == State::Open && isSelect);
}

void BingoItem::OnClickItem() {
  if (bingoState != State::Open) return;
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClick(index);
}
