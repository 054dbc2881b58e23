#include "match/presentation/controls/MatchControlButtonUI.h"

#include "engine/ui/Button.h"

COMPONENT(MatchControlButtonItem)
COMPONENT(MatchControlButtonUI)

void MatchControlButtonItem::Describe(Fields& f) {
  FIELD(button_Object);
  METHOD(OnActionClick);
  METHOD(OnActionPress);
  METHOD(OnActionRelease);
}

void MatchControlButtonItem::SetLit(bool isOn) { button_Object->SetNormalSprite(isOn ? "IN_BTN_1_2" : "IN_BTN_1_1"); }

void MatchControlButtonUI::OnEnter(StateType state) {
  SetActive(true);
  for (const Ref<MatchControlButtonItem>& item : button_Objects) item->OnEnter(state);
}
