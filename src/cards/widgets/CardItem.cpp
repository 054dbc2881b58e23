#include "cards/widgets/CardItem.h"

#include "app/helpers/GameObjectUtil.h"
#include "cards/PlayerBase.h"
#include "engine/scene/FieldList.h"

COMPONENT(Unit::CardItem)

namespace Unit {

// A copied object gets only the fields that are named here. `card` is one of them, so that a copy of this slot knows
// the card that was copied with it, and doesn't make a second one.
void CardItem::Describe(Fields& f) { FIELDS(cardRoot, goPrefab, card); }

void CardItem::AttatchCardItem() {
  if (card) return;
  Guarded("CardItem", [&] {
    card = Instantiate(goPrefab, cardRoot ? cardRoot : object());
    card->object().ResetTransform();
    GameObjectUtil::SetLayer(card->object(), object().layer, true);
  });
}

void CardItem::ApplyPlayer(const Ptr<PlayerBase>& player) {
  Guarded("CardItem", [&] {
    uniqueID = player->uniqueID;
    playerID = player->playerID();
    playerEnchant = player->playerEnchant;
    card->Apply(player);
  });
}

void CardItem::SetOnClickUID(CardUI::dgOnClickCard callback) { card->onClickUID = std::move(callback); }
void CardItem::SetOnLongPress(CardUI::dgOnClickCard callback) { card->onPressEvent = std::move(callback); }
void CardItem::SetSelect(Card::SelectType type) { card->SetSelected(type != Card::SelectType::None, type); }

}  // namespace Unit
