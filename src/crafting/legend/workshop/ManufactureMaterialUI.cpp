/*
 * Shows one of three groups, depending on the state of the card: the recipe, the time left or the
 * finished card. `Apply` draws the whole panel and remembers the card's id, with which `OnUpdate`
 * keeps the time and the price current between calls. Clicks on materials and on the buttons for
 * crafting, completing and adverts are passed on to the scene; the shop is opened here.
 */
#include "crafting/legend/workshop/ManufactureMaterialUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/recipes/LegendMaterialTBL.h"
#include "crafting/legend/LegendManager.h"
#include "crafting/legend/LegendUtility.h"
#include "economy/ads/ADButtonUI.h"
#include "economy/ads/AdvertisingTBL.h"
#include "economy/shop/GoodsManager.h"
#include "economy/shop/ShopPopUp.h"
#include "economy/shop/tiles/GoodsPriceUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "team/recipes/MaterialPlayerItemUIs.h"
#include "team/recipes/MaterialTrophyItemUI.h"
#include "team/recipes/Production.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"
#include "user/trophies/TrophyTBL.h"

COMPONENT(ManufactureMaterialUI)

using namespace Manage::Utility;
using Legend::CardState;

namespace {

constexpr StringId kStillNeeded{823701}, kPlayerCards{823702}, kTrophies{823703}, kContract{823704}, kAllThere{823705};

/// What the recipe still needs, in words; empty if nothing is missing.
std::string Missing(const Legend::MaterialInfo& material) {
  // With 10 card slots of which 7 are filled, 2 trophies of which 1 is held, and no contract, the
  // parts are 3 cards, 1 trophy and the contract. A kind of which nothing is missing adds no part,
  // so an empty result means that all is there.
  std::vector<std::string> parts;
  if (int cards = Production::CountSlots(material.lstPlayer) - Production::CountFilled(material.lstPlayer); cards > 0)
    parts.push_back(GetStringFormat(kPlayerCards, cards));
  if (int trophies = Count(material.lstTrophy) - Production::CountHeld(material.lstTrophy); trophies > 0)
    parts.push_back(GetStringFormat(kTrophies, trophies));
  if (material.itemStackCount() < material.itemValue) parts.push_back(GetString(kContract));
  return Join(parts, "  ·  ");
}

/// Where the user can win the first missing trophy; empty if none is missing.
std::string WayToTrophy(const Legend::MaterialInfo& material) {
  const TrophyMaterial* missing = FindIf(material.lstTrophy, std::not_fn(&TrophyMaterial::bRegister));
  const TrophyTBLData* trophy = missing ? TrophyTBL::GetData(missing->trophyUID) : nullptr;
  // Starts with a line break because it is appended to the list of missing things. A trophy that
  // the table does not know gives an empty text too.
  return trophy ? Format("\n{0}: {1}", GetString(trophy->name), GetStringFormat(trophy->desc, trophy->condition)) : "";
}

}  // namespace

void ManufactureMaterialUI::Describe(Fields& f) {
  FIELDS(go_MaterialGroup, go_ManufactureGroup, go_CompleteGroup, label_Duration, label_Need, label_Time,
         label_CashCount, lstTrophyUI, itemUI, playerItems, button_Manufacture, button_Shop, priceUI, go_Notice,
         btn_AD);
  METHOD(OnClickShop);
  // The callback is read at the time of the click, so the scene can set it after the fields have
  // been described.
  f("OnClickManufacture", this, [this] { onClickManufacture(); });
  f("OnClickComplete", this, [this] { onClickComplete(); });
  f("OnClickAD", this, [this] { onClickAD(); });
}

void ManufactureMaterialUI::Apply(const Legend::MaterialInfo& material, const Legend::CardInfo& card) {
  constexpr StringId kAdvertSavesTime{965006};
  legendUID = card.legendUID;
  // In any other state, such as `FinalComplete`, all three groups are hidden.
  go_MaterialGroup->SetActive(card.cardState == CardState::None);
  go_ManufactureGroup->SetActive(card.cardState == CardState::Manufacture);
  go_CompleteGroup->SetActive(card.cardState == CardState::Complete);
  if (card.cardState == CardState::None) ApplyRecipe(material);
  // The time and the advert button matter only while the card is being made.
  if (card.cardState != CardState::Manufacture) return;
  ShowTimeLeft(card);
  // The button replaces the two placeholders by the number of adverts that the user has watched, and by the limit.
  int minutes = AdvertisingTBL::GetDataValue(AdvertisingData::Type::Manufacture);
  btn_AD->Apply(ADCOUNTLIMIT::LegendManufacture, GetStringFormat(kAdvertSavesTime, minutes, "{0}", "{1}"));
}

void ManufactureMaterialUI::ApplyRecipe(const Legend::MaterialInfo& material) {
  for (int slot = 0; slot < Count(lstTrophyUI); ++slot) lstTrophyUI[slot]->Apply(&At(material.lstTrophy, slot));
  itemUI->Apply(material.itemID, material.itemValue, material.itemStackCount());
  playerItems->Apply(onClickMaterialCard, material.lstPlayer);

  if (auto* recipe = LegendMaterialTBL::Find(material.cardType, material.legendUID))
    UIUtil::SetLabel(label_Duration, Production::TimeText(TimeSpan::FromSeconds(recipe->completeTime)));
  std::string missing = Missing(material);
  // The colour changes with the text, so both are set together in either case.
  missing.empty() ? UIUtil::SetLabel(label_Need, kAllThere, CustomColor::Color_17)
                  : UIUtil::SetLabel(label_Need, GetStringFormat(kStillNeeded, missing) + WayToTrophy(material),
                                     CustomColor::Color_13);
  button_Manufacture->SetEnabled(material.GetCanRegister());
  // The shop is offered only while the user has fewer contracts than the recipe takes.
  UIUtil::SetActive(button_Shop, material.itemStackCount() < material.itemValue);
  auto goods = GoodsManager::Inst().GetGoodsList(GoodsCategory::Coupon);
  auto* contract = FindIf(goods, [&](const auto& each) { return each->itemUID == material.itemID; });
  // Until the shop's list has arrived, no goods match and the price gets null. The scene calls
  // `Apply` again when the list comes.
  priceUI->Apply(contract ? *contract : nullptr);
  go_Notice->SetActive(CheckLegendMaterialRegist(material.legendUID));
}

void ManufactureMaterialUI::OnUpdate() {
  // The card is looked up by id each time instead of being kept from `Apply`, so a change of its
  // state is noticed and the countdown stops.
  const Legend::CardInfo* card = LegendManager::Inst().FindCard(legendUID);
  if (card && card->cardState == CardState::Manufacture) ShowTimeLeft(*card);
}

void ManufactureMaterialUI::ShowTimeLeft(const Legend::CardInfo& card) {
  UIUtil::SetLabel(label_Time, Production::TimeText(card.timer.remainTime()));
  // The price for finishing at once falls with the time left, so both labels are renewed together.
  UIUtil::SetLabel(label_CashCount, std::to_string(card.GetCashCount()));
}

void ManufactureMaterialUI::OnClickShop() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  ShopPopUp::Open(GoodsCategory::Coupon);
}
