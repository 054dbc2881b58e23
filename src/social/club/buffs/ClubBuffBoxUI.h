#pragma once

#include "economy/shop/GoodsData.h"
#include "social/club/buffs/Buffs.h"
#include "ui/screens/UIBase.h"

class ClubBuffItemUI;
class Label;
class PlayerListMenu;
class ScrollView;
class Toggle;
class WrapContent;

/// The club's buffs: those in its slots, those that it owns but doesn't use, and those that it can buy.
class ClubBuffBoxUI : public UIBase {
 public:
  NESTED_ENUM(Tap, int, Buff, Shop)
  NESTED_ENUM(FilterBuff, int, All, Use, Wait)
  /// `Function` lets the user use and buy buffs, which works only in the club scene; `Show` only shows them.
  NESTED_ENUM(Type, int, Function, Show)

  static Ref<ClubBuffBoxUI> Open(Type type = Type::Show);
  /// Updates the box if it is open.
  static void Refresh();
  static void Close();

  void Describe(Fields& f) override;
  void Init() override;
  bool Shuts() override;

  void OnBuffTab() { OnChagePage(Tap::Buff); }
  void OnShopTab() { OnChagePage(Tap::Shop); }
  void OnClickClose() { Close(); }

 private:
  void Apply(Type newType);
  void RefreshTap();
  void ShowSlots();
  void ShowRows();
  void OnChagePage(Tap page);
  void OnFilter(int index);
  void OnClickSlot(int index);
  void OnClickEquip(int buffID);
  /// Says why the buff can't be put into the chosen slot; empty if it can.
  Text Objection(const ClubBuffData* buff) const;
  void Fill(Object& row, int place, int index);

  std::vector<Ref<Toggle>> tapList;
  std::vector<Ref<ClubBuffItemUI>> uiBuffSlot;
  Ref<Label> label_Level, label_CP, label_FilterDesc, label_ShopBuyDesc, label_ListDesc;
  Ref<PlayerListMenu> uiBuffFilter, uiShopFilter;
  Ref<Object> go_Tabs;
  Ref<ScrollView> sv;
  Ref<WrapContent> rows;

  Tap tap = Tap::Buff;
  Type type = Type::Show;
  std::vector<Club::BuffUserData> filterUseList;
  std::vector<Ptr<GoodsData>> filterShopList;
  /// The chosen slot, or -1.
  int slotIdx = -1;
};
