/*
 * Shows the card's present level, the level that can be had back and its price, and hands the
 * decision to the opener through two callbacks. OK runs onAction_Restore and leaves the popup
 * open, whereas Cancel goes through Shuts, which closes it and runs the other callback.
 */
#include "team/growth/enchant/PlayerEnchantRestorePopupUI.h"

#include "app/sound/AppSound.h"
#include "cards/PlayerBase.h"
#include "engine/scene/FieldList.h"
#include "team/growth/enchant/EnchantTables.h"
#include "team/growth/widgets/EnchantMarkUI.h"
#include "team/growth/widgets/EventPriceUI.h"
#include "ui/screens/MainUI.h"

TEMPLATE("TeamManage/Upgrade/PlayerEnchantRestorePopupUI", PlayerEnchantRestorePopupUI)

Ref<PlayerEnchantRestorePopupUI> PlayerEnchantRestorePopupUI::Open(const PlayerBase& prevPlayer,
                                                                   const PlayerBase& restorePlayer,
                                                                   Callback<> onAction_Restore, int costOrigin,
                                                                   int evtRate, Callback<> onOpenTeamDeck) {
  constexpr StringId kDiscount{925620};
  auto popup = MainUI::ActiveUI<PlayerEnchantRestorePopupUI>(UI::PlayerEnchantResotrePopupUI,
                                                             "TeamManage/Upgrade/PlayerEnchantRestorePopupUI");
  // The popup may fail to open, and then neither callback is kept, so callers must be ready for an
  // empty reference.
  if (!popup) return {};
  popup->onAction_Restore = std::move(onAction_Restore);
  popup->onOpenDeckCheckBox = std::move(onOpenTeamDeck);
  popup->mark_Prev->Apply(prevPlayer.playerEnchant);
  popup->mark_Restore->Apply(restorePlayer.playerEnchant);
  // The original price goes along with the discounted one, so the widget has both as well as the
  // percentage.
  popup->cost->Apply(costOrigin, EnchantRestoreData::GetCost(costOrigin, evtRate), evtRate, kDiscount);
  return popup;
}

void PlayerEnchantRestorePopupUI::Close() { MainUI::InactiveUI(UI::PlayerEnchantResotrePopupUI); }

void PlayerEnchantRestorePopupUI::Describe(Fields& f) {
  FIELDS(mark_Prev, mark_Restore, cost);
  METHOD(OnClickOk);
  METHOD(OnClickCancel);
}

void PlayerEnchantRestorePopupUI::OnClickOk() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onAction_Restore();
}

void PlayerEnchantRestorePopupUI::OnClickCancel() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  Shuts();
}

bool PlayerEnchantRestorePopupUI::Shuts() {
  Close();
  // CallOnce keeps a repeated Shuts from running the opener's callback again.
  onOpenDeckCheckBox.CallOnce();
  return true;
}
