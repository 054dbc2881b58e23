#pragma once

#include "cards/widgets/SmallCardItem.h"

namespace Unit {

/// A slot that holds one small card and remembers which card it shows.
class CardItem : public Component {
 public:
  void Describe(Fields& f) override;

  virtual void AttatchCardItem();
  virtual void ApplyPlayer(const Ptr<PlayerBase>& player);
  /// Forgets the card's id; the card stays in sight.
  virtual void Clear() { uniqueID = 0; }
  void SetOnClickUID(CardUI::dgOnClickCard callback);
  void SetOnLongPress(CardUI::dgOnClickCard callback);
  void SetSelect(Card::SelectType type);
  void SetActive(bool value) { object().SetActive(value); }

  Ref<Object> cardRoot;
  Ref<SmallCardItem> goPrefab, card;
  int uniqueID = 0, playerID = 0;
  uint8_t playerEnchant = 0;

 protected:
  void OnCreate() override { AttatchCardItem(); }
};

}  // namespace Unit
