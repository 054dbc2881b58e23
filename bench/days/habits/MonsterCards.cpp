#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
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

/// He begins one only with the player whom its recipe names.
void MakeMonsters(Fan& fan) {
  MonsterManager& monsters = MonsterManager::Inst();
  if (!monsters.isMonsterEvent()) return;
  int event = monsters.monsterEventInfo.eventNumber;
  monsters.InitMonsterCardInfo(event);
  Fan::Must(OnSend_R_MONSTER_INFO());
  PacketRead info = fan.Await(PROTOCOL_TYPE::A_MONSTER_INFO);
  Fan::Must(OnRecv_A_MONSTER_INFO(info));
  for (const MonsterMaterialInfo& monster : monsters.lstData) {
    const PlayerMaterial& named = monster.lstPlayer.front();
    if (monster.isReward || (!named.bRegister() && !Fan::SpareFor(named))) continue;
    for (const PlayerMaterial& slot : std::vector(monster.lstPlayer)) Register(fan, monster, slot);
    if (!monster.GetCanRegister()) continue;
    Fan::Must(OnSend_R_MONSTER_MANUFACTURE(event, monster.monsterID));
    PacketRead in = fan.Await(PROTOCOL_TYPE::A_MONSTER_MANUFACTURE);
    Ptr<PlayerBase> made;
    Fan::Must(OnRecv_A_MONSTER_MANUFACTURE(in, made));
    fan.Used("monster card");
  }
}

const Habit kMonsters(Habit::Craft, &MakeMonsters);

}  // namespace
