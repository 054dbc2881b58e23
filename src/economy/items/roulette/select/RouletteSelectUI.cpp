/*
 * Fills the selection screen with one slot for each wheel that RouletteManager holds, and hands
 * every slot the same two callbacks.
 */
#include "economy/items/roulette/select/RouletteSelectUI.h"

#include "economy/items/roulette/select/RouletteSelectSlotUI.h"
#include "engine/scene/FieldList.h"

COMPONENT(RouletteSelectUI)

void RouletteSelectUI::Describe(Fields& f) { FIELDS(slots); }

void RouletteSelectUI::Apply(Callback<Roulette::eType> onClickSlot, Callback<Roulette::eType> onClickView) {
  for (int index = 0; const auto& wheel : RouletteManager::Inst().lstRoulette) {
    // Wheel 0 goes to slot 0 and wheel 1 to slot 1, so the order of `slots` has to suit that of
    // `lstRoulette`.
    Ref<RouletteSelectSlotUI> slot = At(slots, index++);
    slot->onClickRouletteItem = onClickSlot;
    slot->onClickRouletteItemView = onClickView;
    slot->Apply(wheel);
  }
}
