#pragma once

#include "cards/widgets/TouchCard.h"
#include "engine/ui/Sprite.h"

GAME_ENUM(CardSide, int, Front, Back, Small)

/// One face of a card: adds a background, a lock, a selection mark and touches to `Base`, which is `CardUI` or
/// `StaffCardUI`.
template <class Base>
class CardFace : public Base {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void SetSelected(bool isActive, Card::SelectType type) override;
  bool isSelected() const { return selectType != Card::SelectType::None; }

  void OnCardClick();
  void OnLongPress();
  void OnLongPressRelease();

  Ref<Sprite> sprite_CardBG, sprite_Lock, sprite_SelectBG, sprite_SelectMark;
  Card::SelectType selectType = Card::SelectType::None;
  bool isPress = false;

 protected:
  explicit CardFace(CardSide side) : side(side) {}
  bool isSmall() const { return side == CardSide::Small; }

  const CardSide side;
};
