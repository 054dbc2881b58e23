#include "cards/utility/SearchUtility.h"

#include "app/frame/GameSetting.h"
#include "app/helpers/GameObjectUtil.h"
#include "cards/CardManager.h"
#include "cards/collection/CollectionManager.h"
#include "cards/equipment/EquipManager.h"
#include "cards/growth/ManageEnchantStatUpFunctionTBL.h"
#include "cards/growth/ManagePotentialFunctionTBL.h"
#include "cards/growth/ManageTrainingFunctionTBL.h"
#include "cards/recipes/LegendPlayerListTBL.h"
#include "cards/resources/CardUtility.h"
#include "cards/rosters/ManageTeamAbilityFunctionTBL.h"
#include "cards/rosters/TeamAbilityTBL.h"
#include "cards/tables/PlayerDefineKindTBL.h"
#include "cards/tables/PlayerTBL.h"
#include "cards/utility/PlayerUtility.h"
#include "engine/ui/Arranger.h"
#include "engine/ui/Sprite.h"
#include "ui/look/AppAtlas.h"
#include "ui/screens/UIUtil.h"

namespace Manage::Utility {
namespace {

bool Holds(std::string_view text, std::string_view lowerPart) { return HasText(ToLower(text), lowerPart); }

void ShowMaterialBadge(const Ref<Object>& group, std::string_view suffix, const Text& name, Ptr<Atlas> atlas,
                       std::string_view icon, bool refreshPixel) {
  auto sprite = GameObjectUtil::FindChildComponentByName<Sprite>(group, Format("Sprite_{0}", suffix));
  if (!sprite) return;
  UIUtil::SetLabel(group, Format("Label_{0}", suffix), name);
  sprite->atlas = std::move(atlas);
  UIUtil::SetSprite(sprite, icon, refreshPixel);
}

}  // namespace

std::vector<std::string> GetPlayerListByInputString(std::string_view name) {
  std::string wanted = ToLower(name);
  bool hasBlank = HasText(name, " ");
  bool isKorean = GameSetting::Name_Language == GameSetting::LANGUAGE::KOR;

  // The names are grouped by the part that matches. If several cards share a name, it is listed once, in the first of
  // their groups.
  enum Group { kWhole, kFirst, kLast, kNone };
  auto groupOf = [&](const PlayerData& player) {
    bool asWhole = hasBlank || (isKorean && !HasText(player.fullName(), " "));
    if (asWhole && Holds(player.fullName(), wanted)) return kWhole;
    if (hasBlank) return kNone;
    return Holds(player.firstName(), wanted) ? kFirst : Holds(player.lastName(), wanted) ? kLast : kNone;
  };
  std::unordered_map<std::string, Group> groups;
  std::vector<std::string> names;
  for (const PlayerData& player : PlayerTBL::Rows()) {
    Group group = groupOf(player);
    if (group == kNone) continue;
    auto [place, isNew] = groups.try_emplace(player.fullName(), group);
    if (isNew) names.push_back(place->first);
    place->second = std::min(place->second, group);
  }
  Sort(names, [&](const std::string& a, const std::string& b) {
    int order = Compare(groups[a], groups[b]);
    return order != 0 ? order : CompareNames(a, b);
  });
  return names;
}

std::vector<int> GetPlayerListByFullName(std::string_view name) {
  std::string wanted = ToLower(name);
  std::vector<int> ids;
  for (const PlayerData& player : PlayerTBL::Rows()) {
    if (Holds(player.fullName(), wanted)) ids.push_back(player.playerID);
  }
  return ids;
}

Ptr<PlayerBase> FindPlayerCard(int uID) { return CardManager::Inst().FindCard(uID); }

void RemovePlayerCard(Ptr<PlayerBase> card) {
  if (!card) return;
  EquipManager::Inst().RemoveEquipByPlayerUID(card->uniqueID);
  CardManager::Inst().RemoveCard(card->uniqueID);
  CollectionManager::Inst().CheckingDeleteCard(card);
}

bool RefreshPlayerPrice(int playerUID, uint8_t enchant, uint8_t rank, int64_t auctionPrice) {
  bool isSet = false;
  for (const auto& card : CardManager::Inst().GetPlayers()) {
    if (card->playerID() != playerUID || card->playerEnchant != enchant || card->rank != rank) continue;
    if (card->isRentalCard()) continue;
    card->price = auctionPrice;
    isSet = true;
  }
  return isSet;
}

bool RefreshPlayerPrice(const Ptr<PlayerBase>& player, int64_t auctionPrice) {
  return player && RefreshPlayerPrice(player->playerID(), player->playerEnchant, player->rank, auctionPrice);
}

bool GetNonMarketRegister(const PlayerBase& playerBase) { return playerBase.isNoTransfer(); }
bool GetNonMarketRegister(const PlayerData& playerData) {
  return PlayerDefineKindTBL::GetIsNoTransfer(playerData.kind);
}

bool GetBonusTeamBadge(const PlayerBase& pb, int* addValue) {
  const auto* row = ManageTeamAbilityFunctionTBL::GetData(pb.cardKind(), pb.IsPitcher());
  if (addValue) *addValue = row ? row->addValue : 0;
  return row;
}

bool GetSpecialFunc(const Ptr<PlayerBase>& pb) {
  if (!pb) return false;
  int kind = pb->cardKind();
  auto* row = PlayerDefineKindTBL::GetKindData(kind);
  return GetBonusTeamBadge(*pb) || ManageTrainingFunctionTBL::IsContainsKindData(kind) ||
         ManagePotentialFunctionTBL::IsContainsKind(kind) || (row && row->isTeamJoker()) ||
         ManageEnchantStatUpFunctionTBL::IsContainsKind(kind);
}

void ApplyMaterialLabel(const Ref<Object>& view, int playerID) {
  auto* legend = LegendPlayerListTBL::GetDataByPlayerMaterial(playerID);
  auto* ability = TeamAbilityTBL::GetDataByPlayerMaterial(playerID);
  auto legendGroup = GameObjectUtil::FindChildByName(view, "LegendGroup");
  auto abilityGroup = GameObjectUtil::FindChildByName(view, "TeamAbilityGroup");
  UIUtil::SetActive(legendGroup, legend != nullptr);
  UIUtil::SetActive(abilityGroup, ability != nullptr);
  if (legend) {
    ShowMaterialBadge(legendGroup, "Legend", GetPlayerYearNameText(legend->playerID),
                      Card::Utility::GetPlayerCardIconAtlas(), legend->cardType != 0 ? "EMBLEM_1818" : "EMBLEM_010",
                      false);
  }
  if (ability) {
    ShowMaterialBadge(abilityGroup, "Ability", ability->name, AppAtlas::Utility::GetUIAtlas("A_TeamAbilityIcon"),
                      ability->icon, true);
  }
  if (auto grid = GameObjectUtil::FindChildComponentByName<Arranger>(view, "MaterialGroup")) grid->Reposition();
}

}  // namespace Manage::Utility
