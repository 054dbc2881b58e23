#include "economy/packs/players/PackagePlayerCardItemUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "economy/market/prices/PlayerPriceManager.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Shop/Item/PackagePlayerCardItemUI", PackagePlayerCardItemUI)

void PackagePlayerCardItemUI::Describe(Fields& f) {
  FIELDS(label_Price, sprite_Bg, playerBaseUI);
  METHOD(OnClick_SelectPlayer);
}

void PackagePlayerCardItemUI::Apply(const Ptr<PlayerBase>& card) {
  if (!card) return;
  playerBase = card;
  SetSelect(false);
  playerBaseUI->Apply(card);
  RefreshPrice();
}

void PackagePlayerCardItemUI::SetSelect(bool isSelected) { UIUtil::SetActive(sprite_Bg, isSelected); }

void PackagePlayerCardItemUI::RefreshPrice() {
  if (!playerBase) return;
  int64_t price = PlayerPriceManager::Inst().Get(playerBase->playerID(), playerBase->playerEnchant, playerBase->rank);
  UIUtil::SetLabel(label_Price, Manage::Utility::GetMoneyText(price > 0 ? price : playerBase->price));
}

void PackagePlayerCardItemUI::OnClick_SelectPlayer() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  onSelectCard(playerBase);
}
