#pragma once

#include "app/helpers/ExpireTimer.h"
#include "match/modules/homerun/HomerunBuffItemTBL.h"
#include "ui/screens/UIBase.h"

class Label;
class Sprite;
class Toggle;

/// One buff with its price. It can't be switched on by a user who can't pay for it.
class HomerunBuffListItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const HomerunBuffItemData& buff);

  Callback<bool> onClickSelectBuff;

 private:
  void SetBuffInfo();
  void SetCostInfo();
  void OnClickSelectBuff();
  /// True if the user can pay for the buff; else they are told what they lack.
  bool CheckMoney() const;

  Ref<Sprite> sprite_BuffIcon, sprite_CostIcon;
  Ref<Label> label_BuffEffect, label_CostValue;
  Ref<Toggle> tog_SelectBuff;
  HomerunBuffItemData buffData;
};

/// Explains the buff that was tapped, for two seconds.
class HomerunBuffTooltipUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const HomerunBuffItemData& buff);

 protected:
  void OnUpdate() override { SetActive(!closeTimer.isExpire()); }

 private:
  Ref<Label> label_BuffDesc;
  Ref<Object> sprite_Triangle;
  ExpireTimer closeTimer;
};

/// The buffs that can be bought for the game.
class HomerunBuffItemInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply();

  /// Called with the buff's id, and whether it is on.
  Callback<int, bool> onClickSelectBuff;

 private:
  /// Indexed by `BuffItemEffectType`.
  std::vector<Ref<HomerunBuffListItem>> items;
  Ref<HomerunBuffTooltipUI> uiBuffToolTip;
};
