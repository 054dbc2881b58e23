#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "cards/tables/PlayerTBL.h"
#include "crafting/monster/MonsterManager.h"
#include "crafting/monster/MonsterMessages.h"
#include "standin/market/Market.h"

using namespace Net::GProtocol;

namespace {

void Register(Fan& fan, const MonsterMaterialInfo& monster, PlayerMaterial slot) {
  Ptr<PlayerBase> card = Fan::SpareFor(slot);
  if (!card) return;
  slot.playerUID = card->uniqueID;
  Fan::Must(OnSend_R_MONSTER_UPDATE_MATERIAL(monster.eventType, monster.monsterID, slot));
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_MONSTER_UPDATE_MATERIAL);
  Fan::Must(OnRecv_A_MONSTER_UPDATE_MATERIAL(in));
}

void LoadMonsters(Fan& fan) {
  MonsterManager& monsters = MonsterManager::Inst();
  if (!monsters.isMonsterEvent()) return;
  monsters.InitMonsterCardInfo(monsters.monsterEventInfo.eventNumber);
  Fan::Must(OnSend_R_MONSTER_INFO());
  PacketRead info = fan.Await(PROTOCOL_TYPE::A_MONSTER_INFO);
  Fan::Must(OnRecv_A_MONSTER_INFO(info));
}

/// Monsters are cards that are made out of others, by a recipe. Buys the next card for one, beginning with the player
/// whom the recipe names. Only one is bought at a time, for the monster that improves the team most for the price. A
/// recipe with a card of a level that nobody sells is left out.
std::optional<Purchase::Offer> FindMonsterMaterial(Fan& fan) {
  std::map<PlayerPosition, int> weakest = fan.WeakestStarters();
  std::optional<Purchase::Offer> best;
  for (const MonsterMaterialInfo& monster : MonsterManager::Inst().lstData) {
    const PlayerData& player = *PlayerTBL::Find(monster.playerID);
    auto place = weakest.find(player.mainPosition);
    double power = place == weakest.end() ? 0 : double(player.playerStatus - place->second);
    if (monster.isReward || power <= 0) continue;
    std::vector<PlayerMaterial> missing = monster.lstPlayer;
    std::erase_if(missing, [&](const PlayerMaterial& slot) {
      return slot.bRegister() || slot.data.isValid() || Fan::SpareFor(slot) || fan.Awaits(slot);
    });
    auto isForSale = [](const PlayerMaterial& slot) { return slot.data.enchant <= StandIn::Market::kHighestEnchant; };
    if (missing.empty() || !std::ranges::all_of(missing, isForSale)) continue;
    auto offer = fan.CheapestFor(missing.front());
    if (!offer) continue;
    power /= monster.GetTotalMaterialCount();
    if (best && power * best->gold <= best->power * offer->price) continue;
    best = {double(offer->price), power, [&fan, offer = *offer] { fan.Buy(offer); }};
  }
  return best;
}

/// Makes monsters; the fan only begins one when they have the player whom its recipe names.
void MakeMonsters(Fan& fan) {
  for (const MonsterMaterialInfo& monster : MonsterManager::Inst().lstData) {
    const PlayerMaterial& named = monster.lstPlayer.front();
    if (monster.isReward || (!named.bRegister() && !Fan::SpareFor(named))) continue;
    for (const PlayerMaterial& slot : std::vector(monster.lstPlayer)) Register(fan, monster, slot);
    if (!monster.GetCanRegister()) continue;
    Fan::Must(OnSend_R_MONSTER_MANUFACTURE(monster.eventType, monster.monsterID));
    PacketRead in = fan.Await(PROTOCOL_TYPE::A_MONSTER_MANUFACTURE);
    Ptr<PlayerBase> made;
    Fan::Must(OnRecv_A_MONSTER_MANUFACTURE(in, made));
    fan.Used("monster card");
  }
}

const Habit kMonsterEvent(Habit::Open, &LoadMonsters);
const Purchase kMonsterMaterials(&FindMonsterMaterial);
const Habit kMonsters(Habit::Craft, &MakeMonsters);

}  // namespace
