#include "cards/widgets/CardFace.h"

#include "app/sound/AppSound.h"
#include "cards/staff/widgets/StaffCardUI.h"
#include "cards/widgets/CardUI.h"
#include "engine/scene/FieldList.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

using Card::SelectType;

template <class Base>
void CardFace<Base>::Describe(Fields& f) {
  FIELDS(sprite_CardBG, sprite_Lock, sprite_SelectBG, sprite_SelectMark);
  METHOD(OnCardClick);
  METHOD(OnLongPress);
  METHOD(OnLongPressRelease);
  // `OnLongPress` sets `isPress`, so that the long press doesn't count as a click, too. Each new touch clears it.
  f("OnCardPress", this, [this] { isPress = false; });
}

template <class Base>
void CardFace<Base>::Init() {
  if (isSmall()) SetSelected(false, SelectType::Dest);
}

template <class Base>
void CardFace<Base>::SetSelected(bool isActive, SelectType type) {
  selectType = isActive ? type : SelectType::None;
  UIUtil::SetActive(sprite_SelectBG, isActive);
  UIUtil::SetColor(sprite_SelectBG, type == SelectType::Src ? CustomColor::Color_13 : CustomColor::Color_21);
  UIUtil::SetActive(sprite_SelectMark, isActive);
  UIUtil::SetSprite(sprite_SelectMark, type == SelectType::Src ? "CHECK_003" : "CHECK_002");
}

template <class Base>
void CardFace<Base>::OnCardClick() {
  if (side != CardSide::Back && std::exchange(isPress, false)) return;
  if (isSmall() && (this->onClick || this->onClickUID)) AppSound::PlayUISound(UIEffectSound::MenuSelect);
  // The first callback may put another card here.
  int uniqueID = this->uniqueID();
  this->onClick(this->designID());
  this->onClickUID(uniqueID);
}

template <class Base>
void CardFace<Base>::OnLongPress() {
  isPress = true;
  if (this->onPressEvent) {
    this->onPressEvent(this->uniqueID());
    if (isSmall()) OnLongPressRelease();
  }
  SetSelected(isSelected(), selectType);
}

template <class Base>
void CardFace<Base>::OnLongPressRelease() {
  // If `OnLongPress` has reported the release of a small card already, the lifted finger doesn't report it again.
  if (isSmall() && !std::exchange(isPress, false)) return;
  this->onReleaseEvent(this->uniqueID());
  SetSelected(isSelected(), selectType);
}

template class CardFace<CardUI>;
template class CardFace<StaffCardUI>;
