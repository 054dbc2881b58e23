#pragma once

#include "cards/widgets/CardUI.h"

class Label;
class TextInput;

/// Shows the card of a player whose number is typed in, at any stage of its growth, with its standard price.
class PlayerCardTool : public Component {
 public:
  enum class State { Ready, Search, Error, Finish };

  void Describe(Fields& f) override;

  void OnClick_Search();
  void OnClickEnchantUp();
  void OnClickEnchantDown();
  /// Goes one stage up, or down if `sum` is 0, through the card's enchant levels, ranks and awakening.
  void SetEnchantNum(uint8_t sum);

  Ptr<PlayerBase> player;
  bool isSearch = false, isAwakening = false;
  uint8_t enchantNum = 1, rankNum = 0;

 protected:
  void OnCreate() override;

 private:
  /// Returns true, despite its name, if something was typed in.
  bool IsEmptyString() const;
  void OnSearch();
  void SetSearchNumber(int searchNum);
  void SetState(State state);

  Ref<Label> label_State, label_Price;
  Ref<TextInput> uiInput;
  Ref<CardUI> backCard, frontCard;
};
