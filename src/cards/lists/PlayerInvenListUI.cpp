/*
 * Fills a grid with pooled card rows and keeps `lst` in step with them, so that later calls can
 * find a row by its card's unique id. `Init` has to come first, since filling, adding and removing
 * go through the pool it creates. Click handlers and the info group are handed to the rows and not
 * kept here, which is why `Add` asks for them again.
 */
#include "cards/lists/PlayerInvenListUI.h"

#include "app/helpers/GameObjectPool.h"
#include "app/helpers/Lists.h"
#include "cards/lists/ListTypePlayerCardUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Grid.h"

void PlayerInvenListUI::Describe(Fields& f) { FIELDS(grid, cardPrefab); }

void PlayerInvenListUI::Init(const Ref<Object>& poolRoot) {
  // Once there is a pool, a later call just resets the scale.
  if (!pool && cardPrefab && poolRoot) Init_ObjPool(poolRoot);
  cardScale = Vec3(1);
}

void PlayerInvenListUI::Init_ObjPool(const Ref<Object>& poolRoot) {
  pool = GameObjectPool::MakeComponent(poolRoot, cardPrefab, 12, 12);
}

void PlayerInvenListUI::Clear() {
  lst.clear();
  if (pool) pool->Remove(grid->object());
}

void PlayerInvenListUI::Apply(const CardList& cards, const Callback<int>& onClickUID, CardInfoGroup group) {
  Clear();
  if (!pool) return;
  for (const auto& card : cards) Apply_Card(card, onClickUID, group);
  grid->Reposition();
}

// Callers check `pool` first and call `Reposition` afterwards, so that a batch of cards is laid
// out once.
void PlayerInvenListUI::Apply_Card(const Ptr<PlayerBase>& card, const Callback<int>& onClickUID, CardInfoGroup group) {
  Ref<Object> item = pool->AddChild(grid->object());
  Ref<ListTypePlayerCardUI> row = item ? item->Get<ListTypePlayerCardUI>() : nullptr;
  if (!row) return;
  row->Apply(card);
  row->SetInfoGroup(group);
  row->onClickUID = onClickUID;
  row->SetSelected(false, Card::SelectType::Dest);
  item->localScale = cardScale;
  lst.push_back(row);
}

void PlayerInvenListUI::Apply_CardInfoGroup(CardInfoGroup group) {
  for (const auto& row : lst) row->SetInfoGroup(group);
}

void PlayerInvenListUI::Add(const Ptr<PlayerBase>& card, CardInfoGroup group, const Callback<int>& onClickUID) {
  // With a pool in place `card` must not be null, as its id is read for the duplicate test.
  if (!pool || Contains(card->uniqueID)) return;
  Apply_Card(card, onClickUID, group);
  grid->Reposition();
}

void PlayerInvenListUI::Remove(int uid) {
  Ref<ListTypePlayerCardUI> row = FindListItem(uid);
  if (!row) return;
  // `row` is a copy of the list's reference, so it still names the object for the pool after the
  // erase.
  std::erase(lst, row);
  pool->Delete(row->object());
  grid->Reposition();
}

Ref<ListTypePlayerCardUI> PlayerInvenListUI::FindListItem(int uid) const {
  return FirstOrEmpty(lst, [&](const auto& row) { return row->uniqueID() == uid; });
}

void PlayerInvenListUI::SetSelected(int uid, bool on) {
  if (auto row = FindListItem(uid)) row->SetSelected(on, Card::SelectType::Dest);
}

void PlayerInvenListUI::SetSelectedAll(bool on) {
  for (const auto& row : lst) row->SetSelected(on, Card::SelectType::Dest);
}
