#include "crafting/monster/MonsterRefusals.h"
#include "crafting/monster/MosterMaterialTBL.h"
#include "crafting/monster/MosterPlayerListTBL.h"
#include "standin/Answer.h"
#include "standin/crafting/Crafting.h"
#include "standin/crafting/Recipes.h"
#include "standin/growth/Materials.h"
#include "standin/mail/Mails.h"

using namespace StandIn;

namespace {

/// The monster cards that the user is making in the running event. When another event begins, they are dropped.
std::map<int, Crafting::Monster>& MonstersOf(Session& session) {
  Crafting& crafting = session.user().Of<Crafting>();
  int running = session.peers().monsterEvent.number;
  if (std::exchange(crafting.monsterEvent, running) != running) crafting.monsters.clear();
  return crafting.monsters;
}

bool IsRunning(Session& session, int eventType) {
  const MonsterEvent& event = session.peers().monsterEvent;
  return event.secondsLeft() > 0 && event.number == eventType;
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_MONSTER_INFO) {
  using enum Net::GProtocol::MonsterRefusal;
  const MonsterEvent& event = session.peers().monsterEvent;
  if (event.secondsLeft() == 0) return session.Reply(EventIsOver);
  session.Reply(kOK, event.number, event.secondsLeft(),
                Counted<uint8_t>(MonstersOf(session), [&](PacketWriter& out, const auto& entry) {
                  out.Write(entry.first, event.number, entry.second.isMade, Each(entry.second.cards));
                }));
}

ANSWER(PROTOCOL_TYPE::R_MONSTER_UPDATE_MATERIAL) {
  using enum Net::GProtocol::MonsterRefusal;
  User& user = session.user();
  int eventType, monsterID, uniqueID;
  uint8_t slot;
  in.Into(eventType, monsterID, slot, uniqueID);
  if (!IsRunning(session, eventType)) return session.Reply(EventIsOver);
  const MosterMaterialData* recipe = MosterMaterialTBL::GetData(eventType, monsterID);
  if (!recipe || !HasIndex(recipe->lstPlayerData, slot)) return session.Reply(WrongCard);
  const Crafting::Monster& work = MonstersOf(session)[monsterID];
  if (work.isMade || work.cards[slot] != 0) return session.Reply(CardMissing);
  if (!IsSpare(user, uniqueID)) return session.Reply(CardNotSpare);
  if (!Fits(user, uniqueID, recipe->lstPlayerData[slot])) return session.Reply(WrongCard);

  int packed = MonstersOf(session)[monsterID].cards[slot] = GiveUp(user, uniqueID);
  session.Reply(kOK, eventType, monsterID, slot, packed, uniqueID);
}

ANSWER(PROTOCOL_TYPE::R_MONSTER_MANUFACTURE) {
  using enum Net::GProtocol::MonsterRefusal;
  User& user = session.user();
  int eventType, monsterID;
  in.Into(eventType, monsterID);
  if (!IsRunning(session, eventType)) return session.Reply(EventIsOver);
  const MosterPlayerListData* monster = MosterPlayerListTBL::GetData(eventType, monsterID);
  const MosterMaterialData* recipe = MosterMaterialTBL::GetData(eventType, monsterID);
  if (!monster || !recipe) return session.Reply(WrongCard);
  Crafting::Monster& work = MonstersOf(session)[monsterID];
  bool isComplete = true;
  for (int slot = 0; slot < Count(recipe->lstPlayerData); ++slot)
    isComplete &= recipe->lstPlayerData[slot].isValid() || work.cards[slot] != 0;
  if (work.isMade || !isComplete) return session.Reply(CardMissing);

  work.isMade = true;
  Card card = Card::New(monster->playerID);
  SendMail(user, card, MailKind::Purchase);
  session.Reply(kOK, /*unused*/ 0, monsterID, /*no money*/ uint8_t{0}, 0, card.playerID, card.enchant, card.rank,
                card.playStyle, card.price);
}
