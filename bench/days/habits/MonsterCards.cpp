#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "cards/tables/PlayerTBL.h"
#include "crafting/monster/MonsterManager.h"
#include "crafting/monster/MonsterMessages.h"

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

/// For the monster that would better his team most: the player whom its recipe names, when he is for sale.
std::optional<Purchase::Offer> FindNamedPlayer(Fan& fan) {
  std::map<PlayerPosition, int> weakest = fan.WeakestStarters();
  const MonsterMaterialInfo* best = nullptr;
  int most = 0;
  for (const MonsterMaterialInfo& monster : MonsterManager::Inst().lstData) {
    const PlayerData& player = *PlayerTBL::Find(monster.playerID);
    const PlayerMaterial& named = monster.lstPlayer.front();
    auto place = weakest.find(player.mainPosition);
    int gain = place == weakest.end() ? 0 : player.playerStatus - place->second;
    if (monster.isReward || named.bRegister() || gain <= most) continue;
    if (!fan.Owns(*PlayerTBL::Find(named.data.playerID))) best = &monster, most = gain;
  }
  if (!best) return {};
  auto offers = fan.OffersOf(best->lstPlayer.front().data.playerID);
  std::erase_if(offers, [](const Auction::DefaultInfo& offer) { return offer.count == 0; });
  if (offers.empty()) return {};
  Auction::DefaultInfo offer = *std::ranges::min_element(offers, {}, &Auction::DefaultInfo::price);
  return Purchase::Offer{double(offer.price), double(most) / best->GetTotalMaterialCount(),
                         [&fan, offer] { fan.Buy(offer); }};
}

/// He begins one only with the player whom its recipe names.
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
const Purchase kNamedPlayers(&FindNamedPlayer);
const Habit kMonsters(Habit::Craft, &MakeMonsters);

}  // namespace
