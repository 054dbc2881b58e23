/*
 * Attaches a card row beneath a slot object and keeps a reference to it, while the colour of a
 * sprite shows the active state.
 */
#include "cards/lists/PlayerInvenListItemUI.h"

#include "app/helpers/GameObjectUtil.h"
#include "cards/lists/ListTypePlayerCardUI.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

COMPONENT(PlayerInvenListItemUI)

void PlayerInvenListItemUI::Describe(Fields& f) { FIELDS(cardPos, sprite_Active); }

void PlayerInvenListItemUI::Apply(const Ref<ListTypePlayerCardUI>& widget) {
  // Without a row or a slot nothing changes: an earlier `card` and its highlight stay.
  if (!widget || !cardPos) return;
  GameObjectUtil::AttachObject(cardPos, widget->object());
  card = widget;
  SetActiveState(false);
}

void PlayerInvenListItemUI::SetActiveState(bool on) {
  isActiveState = on;
  UIUtil::SetColor(sprite_Active, on ? CustomColor::Color_12 : CustomColor::Color_09);
}
