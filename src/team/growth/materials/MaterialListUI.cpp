#include "team/growth/materials/MaterialListUI.h"

#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "team/growth/materials/MaterialChoice.h"
#include "team/growth/materials/MaterialSlot.h"

COMPONENT(MaterialListUI)

void MaterialListUI::Describe(Fields& f) {
  FIELDS(scroll, slotTemplate, label_SelectMaterial, sprite_SelectMaterial, go_Charged, label_Risk);
}

void MaterialListUI::Apply(const MaterialChoice& choice) {
  while (Count(arrList) < choice.rules.maxCount) {
    Ref<MaterialSlot> slot = arrList.emplace_back(Instantiate(slotTemplate, scroll->content()));
    slot->onClickCard = {this, [this](int uniqueID) { onClickCard(uniqueID); }};
    slot->onClickItem = {this, [this](int itemID) { onClickItem(itemID); }};
  }
  CardList cards(choice.lstMatPlayers.rbegin(), choice.lstMatPlayers.rend());
  std::ranges::stable_partition(cards, [&](const auto& card) { return choice.IsEqualPlayer(*card); });

  std::vector<ItemUnit> items;
  for (const ItemUnitEx& item : choice.lstSelectItems) items.push_back(item.itemUnit());
  bool isNew = items != selectItems ||
               std::ranges::any_of(cards, [this](const auto& card) { return !Contains(lstPlayer, card); });
  bool isLast = cards.size() == 1 && lstPlayer.size() > 1;

  for (int place = 0; const Ref<MaterialSlot>& slot : arrList) {
    slot->object().SetActive(!choice.isEmpty() && place < choice.rules.maxCount);
    slot->ClearSlot();
    if (HasIndex(cards, place)) slot->ApplyCard(cards[place], choice.IsEqualPlayer(*cards[place]));
    if (int item = place - Count(cards); HasIndex(items, item)) slot->ApplyItem(items[item]);
    ++place;
  }
  if (isNew || isLast) scroll->ResetPosition();
  lstPlayer = std::move(cards);
  selectItems = std::move(items);
  label_SelectMaterial->SetActive(choice.isEmpty() && !choice.isEnough());
  go_Charged->SetActive(choice.isEmpty() && choice.isEnough());
  sprite_SelectMaterial->SetActive(!choice.isEnough());
}

void MaterialListUI::PlayEffect() {
  for (const Ref<MaterialSlot>& slot : arrList) slot->AnimationPlay();
}

void MaterialListUI::EndEffect() {
  for (const Ref<MaterialSlot>& slot : arrList) slot->AnimationEnd();
}
