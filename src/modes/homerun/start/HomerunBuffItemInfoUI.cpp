/*
 * Shows the buffs on offer, and lets a tap through only if the user can pay. A tap on an item's
 * toggle first reaches the item itself, which checks the money when the buff is being switched on.
 * If that passes, the item calls its callback, and the panel plays a sound, opens the tooltip and
 * passes the id and state on to its owner. Nothing is paid here.
 */
#include "modes/homerun/start/HomerunBuffItemInfoUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "economy/MoneyUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"
#include "modes/homerun/HomerunManager.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Homerun/Item/Buff", HomerunBuffListItem)
COMPONENT(HomerunBuffTooltipUI)
COMPONENT(HomerunBuffItemInfoUI)

void HomerunBuffListItem::Describe(Fields& f) {
  FIELDS(sprite_BuffIcon, sprite_CostIcon, label_BuffEffect, label_CostValue, tog_SelectBuff);
  METHOD(OnClickSelectBuff);
}

void HomerunBuffListItem::Apply(const HomerunBuffItemData& buff) {
  buffData = buff;
  SetBuffInfo();
  SetCostInfo();
}

void HomerunBuffListItem::SetBuffInfo() {
  UIUtil::SetSprite(sprite_BuffIcon, buffData.buffIcon);
  UIUtil::SetLabel(label_BuffEffect, StringId{buffData.buffNameStringID});
}

void HomerunBuffListItem::SetCostInfo() {
  // One price is shown, and gold comes first: buffMoney 500 shows 500 with the first icon,
  // whatever buffCash is. If both are 0, the icon is hidden.
  bool isGold = buffData.buffMoney > 0;
  UIUtil::SetSprite(sprite_CostIcon, isGold ? "CASH_GOLD_001" : "CASH_GOLD_002");
  UIUtil::SetActive(sprite_CostIcon, isGold || buffData.buffCash > 0);
  UIUtil::SetLabel(label_CostValue, Manage::Utility::GetMoneyText(isGold ? buffData.buffMoney : buffData.buffCash));
}

void HomerunBuffListItem::OnClickSelectBuff() {
  // The toggle already holds its new value here. Switching off skips the money check; a refused
  // buff is switched back, and the owner hears nothing of it.
  if (tog_SelectBuff->value() && !CheckMoney()) return tog_SelectBuff->SetQuietly(false);
  onClickSelectBuff(tog_SelectBuff->value());
}

bool HomerunBuffListItem::CheckMoney() const {
  constexpr StringId kBuffsNotPaid{914044};
  const HomerunManager& homerunMgr = HomerunManager::Inst();
  if (!homerunMgr.CheckBuffCostEnough(E_GAME_MONEY::eGM_CASH, buffData.buffCash)) {
    Manage::App::Utility::OfferDiamonds();
    return false;
  }
  if (homerunMgr.CheckBuffCostEnough(E_GAME_MONEY::eGM_POINT, buffData.buffMoney)) return true;
  MessageUI::Active(kBuffsNotPaid);
  return false;
}

void HomerunBuffTooltipUI::Describe(Fields& f) {
  FIELDS(label_BuffDesc, sprite_Triangle);
  f("OnClick_Close", this, [this] { SetActive(false); });
}

void HomerunBuffTooltipUI::Apply(const HomerunBuffItemData& buff) {
  constexpr int kSeconds = 2;
  constexpr std::array kPointerPlaces{-133.f, -42.f, 42.f, 133.f};
  UIUtil::SetLabel(label_BuffDesc, Manage::Utility::GetStringFormat(buff.buffToolTipStringID, buff.buffEffect));
  // Moves the triangle under the tapped buff, by id: 0 gives -133, 3 gives 133.
  sprite_Triangle->localPosition.x = AtOrEmpty(kPointerPlaces, buff.buffID);
  closeTimer.Active(kSeconds);
  SetActive(true);
}

void HomerunBuffItemInfoUI::Describe(Fields& f) { FIELDS(items, uiBuffToolTip); }

void HomerunBuffItemInfoUI::Apply() {
  for (int id = 0; id < Count(items); ++id) {
    const HomerunBuffItemData* buff = HomerunBuffItemTBL::GetData(id);
    // The slot's index is the buff's id, so an id without a row hides its slot.
    items[id]->SetActive(buff);
    if (!buff) continue;
    items[id]->Apply(*buff);
    // Captures a copy of the row, so the callback doesn't depend on the table's pointer later.
    items[id]->onClickSelectBuff = {this, [this, buff = *buff](bool isOn) {
                                      AppSound::PlayUISound(UIEffectSound::MenuSelect);
                                      uiBuffToolTip->Apply(buff);
                                      onClickSelectBuff(buff.buffID, isOn);
                                    }};
  }
}
