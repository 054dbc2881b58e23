/*
 * Fills a scrolling row with one pooled widget for each slot of a recipe and gives them all the
 * same tap callback. Apply clears the row before it adds widgets, so slots of two recipes don't
 * mix.
 */
#include "team/recipes/MaterialPlayerItemUIs.h"

#include "app/helpers/GameObjectPool.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "team/recipes/MaterialPlayerItemUI.h"

TEMPLATE("Material/MaterialPlayerItemUIs", MaterialPlayerItemUIs)

void MaterialPlayerItemUIs::Describe(Fields& f) { FIELDS(go_PlayerItemPrefab, scrollView); }

void MaterialPlayerItemUIs::Clear() {
  // Before the first Apply there is no pool, and so nothing to remove.
  if (goPool) goPool->Remove(scrollView->content());
}

void MaterialPlayerItemUIs::Apply(const Callback<const PlayerMaterial&>& action,
                                  const std::vector<PlayerMaterial>& lstPlayers) {
  if (!goPool) goPool = GameObjectPool::MakeComponent(object(), go_PlayerItemPrefab, 10, 5);
  Clear();
  for (const PlayerMaterial& material : lstPlayers) {
    Ref<MaterialPlayerItemUI> slot = goPool->AddChild(scrollView->content())->Get<MaterialPlayerItemUI>();
    // A widget from the pool may have served another slot, so its name, callback and content are
    // all set again.
    slot->object().name = Format("Slot{0}", material.slotIndex);
    slot->onClickMaterialCard = action;
    slot->Apply(&material);
  }
  scrollView->ResetPosition();
}
