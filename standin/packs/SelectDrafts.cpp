/*
 * Runs drafts, in which the user picks cards one at a time from a few candidates. Drafts wait in a
 * queue kept with the user, and only the front one has candidates. Each pick joins the team at
 * once, is noted in the draft and leads to new candidates; after the last pick the draft is
 * removed and the next one begins. The candidates are stored, so resuming shows the same ones
 * instead of drawing again.
 */
#include "standin/packs/SelectDrafts.h"

#include "economy/shop/tables/RuleRosterTBL.h"
#include "standin/Answer.h"
#include "standin/keeping/KeptAsJson.h"
#include "standin/packs/Draws.h"
#include "user/items/ItemTBL.h"

USER_KEEPS(SelectDrafts)

namespace StandIn {
namespace {

constexpr int kMostCandidates = 5;

/// The players from whom the candidates for the draft's next pick are drawn.
std::vector<int> NextPlayers(const SelectDrafts::Draft& draft) {
  const ItemTBLData& item = *ItemTBL::GetData(draft.itemID);
  std::vector<int> players;
  if (item.effectCategory() == ITEM_EFFECT_CATEGORY::CardPack_Roster) {
    // The number of picks made so far selects the step, counted from 0: after two picks, the row
    // for step 2 supplies the players.
    if (const RuleRosterData* step = RuleRosterTBL::GetData(item.itemEffectValue, Count(draft.picks)))
      players.assign(step->playerID.begin(), step->playerID.begin() + step->playerCount());
  } else {
    players = PlayersIn(item.itemEffectValue);
  }
  // Players already picked in this draft are not offered again.
  std::erase_if(players, [&](int playerID) {
    return FindIf(draft.picks, [&](const Card& pick) { return pick.playerID == playerID; }) != nullptr;
  });
  return players;
}

void DrawCandidates(Peers& peers, SelectDrafts::Draft& draft) {
  draft.candidates = DrawDifferent(peers, NextPlayers(draft), kMostCandidates);
}

/// Sends the candidates for the next pick. A message without a `picked` card makes the client forget the earlier picks,
/// so it contains them, too.
void SendStep(Session& session, const SelectDrafts::Draft& draft, uint8_t slot, const Card* picked) {
  // The number of picks made is also the index of the pick that is now due.
  uint8_t pick = draft.picks.size();
  PacketWriter records;
  auto write = [&](uint8_t index, uint8_t place, const Card& card, bool isKept) {
    records.Write(index, place, card.playerID, card.enchant, card.skillUID, card.price, isKept, card.playStyle,
                  card.rank);
  };
  // With two picks made and five candidates, a message without `picked` has seven records: indexes
  // 0 and 1 at place 0 for the kept cards, then index 2 at places 1 to 5. With `picked`, it has
  // just the five candidates.
  size_t keptCount = picked ? 0 : draft.picks.size();
  records.WriteCount<uint8_t>(keptCount + draft.candidates.size());
  for (uint8_t index = 0; index < keptCount; ++index) write(index, 0, draft.picks[index], true);
  for (uint8_t place = 0; const Card& card : draft.candidates) write(pick, ++place, card, false);
  records.WriteCount<uint8_t>(picked ? 1 : 0);
  if (picked) {
    records.Write(picked->uniqueID, picked->playerID, picked->enchant, picked->skillUID, picked->price,
                  picked->playStyle, picked->rank);
  }
  session.Send(PROTOCOL_TYPE::E_CARD_SELECT, slot, draft.itemID, pick, uint8_t(PicksOf(draft.itemID)),
               [&](PacketWriter& out) { out.WriteBytes(records.body()); });
}

void BeginNext(Session& session) {
  auto& drafts = session.user().Of<SelectDrafts>().open;
  if (drafts.empty()) return;
  DrawCandidates(session.peers(), drafts.front());
  SendStep(session, drafts.front(), 0, nullptr);
}

}  // namespace

// Zero means that the item is no draft, which `FitOf` relies on. A roster draft has as many picks
// as its table has rows for it.
int PicksOf(int itemID) {
  constexpr int kFreePicks = 3;
  const ItemTBLData* item = ItemTBL::Find(itemID);
  if (!item) return 0;
  if (item->effectCategory() == ITEM_EFFECT_CATEGORY::PlayerPack_Select) return kFreePicks;
  return item->effectCategory() != ITEM_EFFECT_CATEGORY::CardPack_Roster
             ? 0
             : Count(RuleRosterTBL::FindRows(&RuleRosterData::uID, item->itemEffectValue));
}

void StartDrafts(Session& session, int itemID, int count) {
  auto& drafts = session.user().Of<SelectDrafts>().open;
  // This has to be read before the insertion. If a draft is already running, the new ones wait
  // silently until `BeginNext` reaches them.
  bool isFirst = drafts.empty();
  drafts.insert(drafts.end(), count, {.itemID = itemID});
  if (isFirst) BeginNext(session);
}

void ResumeDraft(Session& session) {
  const auto& drafts = session.user().Of<SelectDrafts>().open;
  if (!drafts.empty()) SendStep(session, drafts.front(), 0, nullptr);
}

void PickFromDraft(Session& session, int slot) {
  User& user = session.user();
  auto& drafts = user.Of<SelectDrafts>().open;
  // The client waits for this event even if there is no draft.
  if (drafts.empty()) return SendStep(session, {}, 0, nullptr);
  SelectDrafts::Draft& draft = drafts.front();
  // Slots count from 1. For a slot that isn't on offer, the current step is sent again and nothing
  // changes.
  if (!HasIndex(draft.candidates, slot - 1)) return ResumeDraft(session);

  // This must be a copy, because the candidates are cleared or replaced before the card is sent.
  Card picked = draft.candidates[slot - 1];
  picked.uniqueID = user.NewUniqueID();
  user.cards[picked.uniqueID] = picked;
  draft.picks.push_back(picked);
  bool isOver = Count(draft.picks) == PicksOf(draft.itemID);
  isOver ? draft.candidates.clear() : DrawCandidates(session.peers(), draft);
  SendStep(session, draft, uint8_t(slot), &picked);
  if (!isOver) return;
  // `draft` refers to this element, so the last step has to be sent before it is erased.
  drafts.erase(drafts.begin());
  BeginNext(session);
}

}  // namespace StandIn

ANSWER(PROTOCOL_TYPE::N_CARD_SELECT) { StandIn::PickFromDraft(session, in.ReadByte()); }
