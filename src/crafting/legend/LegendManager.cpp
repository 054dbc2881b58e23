/*
 * Holds the crafting state in two flat lists, one for cards and one for recipes, matched by card
 * type and id. InitializeCard and InitializeMaterial rebuild them from the tables; server answers
 * then overwrite single entries. SetManufactureInfo and RemoveLegendPlayer look for the card in
 * the selected type, so SetSelectCardType has to come before them, while the Add methods take the
 * type from their arguments.
 */
#include "crafting/legend/LegendManager.h"

#include "app/frame/AccountManagers.h"
#include "cards/recipes/LegendMaterialTBL.h"
#include "cards/recipes/LegendPlayerListTBL.h"
#include "team/recipes/Production.h"

ACCOUNT(LegendManager)

using namespace Legend;

void LegendManager::InitializeCard() {
  lstCardInfo.clear();
  for (const LegendPlayerTBLData& legend : LegendPlayerListTBL::Rows())
    lstCardInfo.push_back({.cardType = CType(legend.cardType), .legendUID = legend.legendUID});
}

void LegendManager::InitializeMaterial() {
  lstMaterialInfo.clear();
  for (const LegendMaterialTBLData& recipe : LegendMaterialTBL::Rows()) {
    lstMaterialInfo.push_back({.cardType = recipe.type,
                               .legendUID = recipe.legendUID,
                               .lstPlayer = Production::EmptySlots(recipe.lstPlayerData),
                               .lstTrophy = Production::OfferTrophies(recipe.lstTrophyData),
                               .itemID = recipe.itemID});
  }
}

void LegendManager::SetManufactureInfo(int legendUID, int remainTime) {
  CardInfo* card = Find(lstCardInfo, selectCardType, legendUID);
  if (!card) return;
  card->timer.Active(remainTime);
  card->cardState = CardState::Manufacture;
}

void LegendManager::RemoveLegendPlayer(int legendUID) {
  CardInfo* card = Find(lstCardInfo, selectCardType, legendUID);
  if (!card) return;
  card->cardState = CardState::None;
  for (MaterialInfo& info : lstMaterialInfo) {
    if (info.legendUID == legendUID) std::ranges::for_each(info.lstPlayer, &PlayerMaterial::RemovePlayer);
  }
}

// May append, which can move the elements: a pointer from FindCard must not be kept across this
// call.
void LegendManager::AddCard(const CardInfo& info) {
  CardInfo* known = Find(lstCardInfo, ToInt(info.cardType), info.legendUID);
  // The cast makes both branches void, because push_back returns nothing.
  known ? void(*known = info) : lstCardInfo.push_back(info);
}

void LegendManager::AddMaterialPlayer(int cardType, int legendUID, int slotIndex, int packed) {
  MaterialInfo* info = Find(lstMaterialInfo, cardType, legendUID);
  // The bounds check matters because the server sends a fixed number of slots, while a recipe may
  // have fewer.
  if (info && packed != 0 && HasIndex(info->lstPlayer, slotIndex)) info->lstPlayer[slotIndex].Register(packed);
}

bool LegendManager::CompleteExpired() {
  bool isAny = false;
  for (CardInfo& card : lstCardInfo) {
    // Cards marked Complete here no longer match, so a second call returns false until another
    // timer runs out.
    if (card.cardState != CardState::Manufacture || !card.timer.isExpire()) continue;
    card.cardState = CardState::Complete;
    isAny = true;
  }
  return isAny;
}

bool LegendManager::IsUseUpperTrophyMaterial(const MaterialInfo& info) {
  const LegendMaterialTBLData* recipe = LegendMaterialTBL::Find(info.cardType, info.legendUID);
  return recipe && Production::SpendsHarderTrophy(recipe->lstTrophyData, info.lstTrophy);
}
