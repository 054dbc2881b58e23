/*
 * Turns the equipment on a player's card into the model parts he wears, kept apart for batting and
 * fielding. Each equipped, visible piece goes through the pitcher's or the batter's mapping, which
 * answers with entries of outfit, slot and part id. One loop then files these entries into the
 * result, and notes the part ids of pieces that belong to a completed set.
 */
#include "match/actors/EquipMapping.h"

#include "cards/CardEquipment.h"
#include "cards/PlayerBase.h"
#include "cards/equipment/EquipListTBL.h"
#include "cards/tables/PlayerPartsTBL.h"
#include "match/actors/Hands.h"

namespace {

using enum PlayerEquipParts;

// The outfit is a pointer to member, so one loop can fill either map through `mapping.*outfit`.
struct Entry {
  EquipMapping::Slots EquipMapping::* outfit;
  PlayerEquipParts slot;
  int partsID;
};
/// The model parts of one piece of equipment, each with the outfit and the place on the body to which it belongs.
using Entries = std::vector<Entry>;

constexpr auto kAttack = &EquipMapping::hashAtk, kDefence = &EquipMapping::hashDef;

// The glove goes on the hand that does not throw, and each hand has its own part id.
Entry Glove(const PlayerEquipData& item, bool throwsLeft) {
  return throwsLeft ? Entry{kDefence, handR, item.partsItemRight} : Entry{kDefence, handL, item.partsItemLeft};
}

// Every entry is for fielding, so a pitcher's `hashAtk` stays empty.
Entries MapForPitcher(const PlayerEquipData& item, const PlayerBase& card) {
  switch (item.enum_EquipType()) {
    case EquipType::PitcherGoggles:
      return {{kDefence, glass, item.partsItemLeft}};
    case EquipType::PitcherGlove:
      return {Glove(item, Match::Utility::IsLeftPitch(card.pitcherHand()))};
    case EquipType::PitcherSpikes:
      return {{kDefence, spike, item.partsItemLeft}};
    case EquipType::PitcherNecklace:
      return {{kDefence, neckless, item.partsItemLeft}};
    default:
      return {};
  }
}

Entries MapForBatter(const PlayerEquipData& item, PlayerHand hand, bool shortPants) {
  int left = item.partsItemLeft, right = item.partsItemRight;
  // Here the two ids don't mean sides of the body: the left one is worn at bat, the right one in
  // the field.
  auto bothOutfits = [&](PlayerEquipParts slot) { return Entries{{kAttack, slot, left}, {kDefence, slot, right}}; };
  // A batter wears a guard on the side that faces the pitcher. With ids 10 and 11, a right-hander
  // gets only 10 on the left, a left-hander only 11 on the right, and a switch hitter both.
  auto towardsPitcher = [&](PlayerEquipParts leftSlot, PlayerEquipParts rightSlot) {
    Entry onLeft{kAttack, leftSlot, left}, onRight{kAttack, rightSlot, right};
    return Match::Utility::IsSwitchHitter(hand) ? Entries{onLeft, onRight}
                                                : Entries{Match::Utility::BatsLeft(hand) ? onRight : onLeft};
  };
  switch (item.enum_EquipType()) {
    case EquipType::Bat:
      if (Match::Utility::IsSwitchHitter(hand)) return {{kAttack, batR, left}, {kAttack, batL, right}};
      return towardsPitcher(batL, batR);
    case EquipType::BatterGlove:
      return {{kAttack, handL, left}, {kAttack, handR, right}};
    case EquipType::ElbowGuard:
      return towardsPitcher(elbowGuardL, elbowGuardR);
    case EquipType::AnkleGuard:
      // The lambdas capture these ids by reference, so the change must come before the call.
      if (shortPants) left = item.partsItemLeft_Guard, right = item.partsItemRight_Guard;
      return towardsPitcher(footGuardL, footGuardR);
    case EquipType::BatterGoggles:
      return bothOutfits(glass);
    case EquipType::BatterDefGlove:
      return {Glove(item, Match::Utility::ThrowsLeft(hand))};
    case EquipType::BatterSpikes:
      return bothOutfits(spike);
    case EquipType::BatterNecklace:
      return bothOutfits(neckless);
    default:
      return {};
  }
}

}  // namespace

EquipMapping CheckEquipParts(const PlayerBase& card, bool isPitcher, std::span<const int> setEquipList,
                             bool isSeasonAITeam, const PlayerPartsData* parts) {
  EquipMapping mapping;
  for (const EquipUnit& unit : card.equipment->equips) {
    if (!unit.isEquip()) continue;
    const PlayerEquipData& item = *unit.equipData;
    if (item.showing == 0 || (isSeasonAITeam && item.AIshowing == 0)) continue;
    if (!isPitcher && !parts && item.enum_EquipType() == EquipType::AnkleGuard) return mapping;

    bool inCompleteSet = unit.setID() > 0 && Contains(setEquipList, unit.setID());
    bool shortPants = parts && parts->nPantsType == 1;
    for (auto [outfit, slot, partsID] :
         isPitcher ? MapForPitcher(item, card) : MapForBatter(item, card.batterHand(), shortPants)) {
      // The first piece to claim a slot keeps it, so the order of `equips` matters. A later piece
      // still counts for its set below.
      if (!(mapping.*outfit).Contains(slot)) (mapping.*outfit).Add(slot, partsID);
      if (!inCompleteSet) continue;
      auto& members = mapping.setList[unit.setID()];
      if (!Contains(members, partsID)) members.push_back(partsID);
    }
  }
  mapping.hasParts = !mapping.hashAtk.empty() || !mapping.hashDef.empty();
  return mapping;
}
