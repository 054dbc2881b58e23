#pragma once

#include "cards/PlayerBase.h"
#include "ui/boxes/MessageTypes.h"
#include "ui/boxes/PopupUI.h"

class Button;
class CardUI;
class Label;
class Panel;
class PlayerListGroupUI;
class Toggle;

/// Lets the user choose one of their cards. `onSelect` gets it, with the `slotIndex` for which the popup was opened.
class PlayerSelectPopupUI : public PopupUI {
 public:
  NESTED_ENUM(Type, int, RosterA = 1, RosterB, NonRoster)
  NESTED_ENUM(Fillter, int, All, Batter, Pitcher)
  using OnSelect = Callback<const Ptr<PlayerBase>&, uint8_t>;

  /// If the user has no roster B yet, its tab offers to buy one. `onRosterB` gets the user's answer, and has to make
  /// the purchase.
  static Ref<PlayerSelectPopupUI> Open(uint8_t slotIndex, OnSelect onSelect, dgMsgInvoke onRosterB);
  static CardList GetPlayerList(Type tab, Fillter filter);

  void Describe(Fields& f) override;
  void Init() override;

  void OnClick_Tap_RosterA() { OnClickTab(Type::RosterA); }
  void OnClick_Tap_RosterB() { OnClickTab(Type::RosterB); }
  void OnClick_Tap_Inven() { OnClickTab(Type::NonRoster); }
  void OnClick_Card(int uid, bool check);
  void OnClick_SelectPlayer();
  void OnClick_Close() { OnClose(); }
  void OnClose() override;

 private:
  void Setup_StaticText();
  void OnClickTab(Type tab);
  void ShowTab(Type tab);
  void SetToggle(Type tab);
  void Apply_SelectCard(const Ptr<PlayerBase>& card);
  /// True if the user is not allowed to choose the card, and has been told why.
  static bool CheckSelectCardState(const Ptr<PlayerBase>& card);
  void FlipPlayerCard(bool toBack);

  OnSelect onClickSelectPlayer;
  dgMsgInvoke onClickRosterB;
  Ref<Panel> panel;
  Ref<Object> frontCardPos, backCardPos, empty;
  Ref<CardUI> frontCard, backCard;
  Ref<Button> btn_Select;
  Ref<PlayerListGroupUI> listGroupUI;
  Ref<Toggle> toggle_RosterA, toggle_RosterB, toggle_NonRoster;
  Ref<Label> label_RosterA, label_RosterB, label_NonRoster, label_OKTitle, label_EmptySlot;

  int selectPlayerUID = 0;
  uint8_t selectSlotIndex = 0;
  Type selectTap = Type::RosterA;
};
