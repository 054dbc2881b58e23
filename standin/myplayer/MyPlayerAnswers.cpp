#include "cards/myplayer/ChargeFormTBL.h"
#include "cards/myplayer/GrowthStep.h"
#include "cards/myplayer/MyPlayerAddPitchTBL.h"
#include "cards/myplayer/MyPlayerBase.h"
#include "cards/myplayer/MyPlayerCostumePartsDataTBL.h"
#include "cards/myplayer/MyPlayerGrowthTables.h"
#include "cards/myplayer/MyPlayerStatTables.h"
#include "crafting/myplayer/MyPlayerMessages.h"
#include "crafting/myplayer/tables/MyPlayerCostumeTables.h"
#include "crafting/myplayer/tables/MyPlayerPositionTables.h"
#include "league/tables/TeamListTBL.h"
#include "net/ReadArray.h"
#include "standin/Answer.h"
#include "standin/equipment/Wardrobe.h"
#include "standin/growth/Materials.h"
#include "standin/myplayer/MyPlayers.h"
#include "standin/roster/RosterRules.h"
#include "user/items/ItemTBL.h"

using StandIn::CreatedPlayer;
using StandIn::MyPlayers;
using StandIn::User;

namespace {

// These answers begin with a result of four bytes. What the number of a refusal means depends on the message.
constexpr int kDone = 0, kNotPossible = 9, kNoItem = 1;
constexpr int kFullFitness = 100, kNoSuchStat = -1;
constexpr int64_t kNotForSale = 0;

/// Takes the price from the user's gold (type 0) or diamonds. False, with nothing taken, if they can't pay.
bool PayFor(User& user, int costType, int64_t cost) {
  int64_t& purse = costType == 0 ? user.gold : user.cash;
  if (purse < cost) return false;
  purse -= cost;
  return true;
}

/// Returns the table's row for the strength (`tendency`) that was chosen for the player; it also has his price. Null if
/// the tables offer no such player.
const MyPlayerPositionTendencyData* Judge(const CreatedPlayer& player) {
  constexpr int kShortest = 2, kLongest = 16, kHands = 6, kLastNumber = 99;
  int length = CharacterCount(player.name);
  const ChargeFormData* motion = ChargeFormTBL::GetData(player.motionUID);
  bool isOffered = length >= kShortest && length <= kLongest && player.hand >= 1 && player.hand <= kHands &&
                   player.backNO <= kLastNumber && TeamListTBL::GetDataFromTeamNO(player.teamNo) && player.Basis() &&
                   motion && !motion->isSold() && motion->formPosition == player.role();
  return isOffered ? MyPlayerPositionTendencyDataTBL::Get(player.role(), player.tendency) : nullptr;
}

/// True if the player's looks, from the face to the build, are among the choices of the tables.
bool HasKnownLooks(const CreatedPlayer& player) {
  constexpr int kHeight = 8, kBuild = 9;
  const auto* height = MyPlayerCostumeFormDataTBL::FindRow(&MyPlayerCostumeFormData::height, player.looks[kHeight]);
  return MyPlayerCostumePartsDataTBL::GetSubSectionFromUID(player.looks[0]) >= 0 && height &&
         FindIf(height->formData, [&](const auto& build) { return build.formID == player.looks[kBuild]; });
}

/// The price, in the player's points, of raising one of his stats by a step. If `pitchType` is not 0, it is a stat of
/// that pitch. 0 if the stat can't grow any further, `kNoSuchStat` if there is none.
int PriceOfStep(const CreatedPlayer& player, int pitchType, PlayerAddStat stat) {
  Ptr<MyPlayerBase> card = player.Build();
  auto steps = pitchType > 0 ? GrowthStep::OfPitches(*card) : GrowthStep::OfPlayer(*card);
  const GrowthStep* step =
      FindIf(steps, [&](const GrowthStep& each) { return each.pitchType == pitchType && each.stat == stat; });
  return step && !step->isHeading() ? step->needPoint : kNoSuchStat;
}

auto Written(const CreatedPlayer::Pitch& pitch) {
  return [&pitch](PacketWriter& out) { pitch.Write(out); };
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_MYPLAYERCARD_CREATE) {
  User& user = session.user();
  MyPlayers& created = user.Of<MyPlayers>();
  CreatedPlayer player{.slotNo = in.ReadByte(), .name = in.ReadString()};
  in.Into(player.teamNo, player.backNO, player.isPitcher, player.mainPosition, player.hand, player.handType,
          player.formSubSection, player.motionUID, player.tendency, player.playStyle);
  player.looks = Net::ReadArray<int, 10>(in);

  const auto* price = Judge(player);
  if (!price || !HasKnownLooks(player) || !created.IsOpen(player.slotNo) || created.InSlot(player.slotNo))
    return session.Reply(kNotPossible);
  if (!PayFor(user, price->costType, price->costValue)) return session.Reply(kNotPossible);
  player.uniqueID = user.NewUniqueID();
  player.SetBeginnings();
  created.Own(player.motionUID);
  created.players[player.uniqueID] = player;
  constexpr uint8_t kNone = 0;
  session.Reply(
      kDone, user.gold, user.cash, uint8_t(player.slotNo), player.name, player.teamNo, player.backNO, player.isPitcher,
      player.mainPosition, player.hand, player.handType, player.formSubSection, player.motionUID, player.tendency,
      player.uniqueID, player.playStyle, /*enchant*/ kNone, /*rank*/ kNone, kNotForSale, player.playPoints,
      player.skillUID, [&](PacketWriter& out) { player.WriteLooks(out); },
      /*nothing learnt*/ kNone, kNone);
}

ANSWER(PROTOCOL_TYPE::R_MYPLAYERCARD_DELETE) {
  MyPlayers& created = session.user().Of<MyPlayers>();
  uint8_t slotNo = in.ReadByte();
  int uniqueID = in.ReadInt32();
  const CreatedPlayer* player = created.Find(uniqueID);
  if (!player || player->slotNo != slotNo) return session.Reply(kNotPossible);
  if (player->isLock) return session.Reply(Net::GProtocol::MyPlayerDeleteRefusal::Locked);
  if (IsFielded(session.user(), uniqueID)) return session.Reply(Net::GProtocol::MyPlayerDeleteRefusal::InRoster);
  created.players.erase(uniqueID);
  RemovePiecesOfGone(session.user());
  session.Reply(kDone, slotNo, uniqueID);
}

ANSWER(PROTOCOL_TYPE::R_MYPLAYERCARD_SLOTOPEN) {
  User& user = session.user();
  MyPlayers& created = user.Of<MyPlayers>();
  uint8_t slotNo = in.ReadByte();
  const MyPlayerCreativeData* price = MyPlayerCreativeTBL::GetData(slotNo);
  if (!price || slotNo != created.openSlots + 1) return session.Reply(kNotPossible);
  if (!PayFor(user, price->costType, price->costValue))
    return session.Reply(Net::GProtocol::SlotOpenRefusal::CannotAfford);
  ++created.openSlots;
  session.Reply(kDone, slotNo, uint8_t(price->costType), price->costType == 0 ? user.gold : user.cash);
}

ANSWER(PROTOCOL_TYPE::R_MYPLAYERCARD_GROWTHSTAT) {
  CreatedPlayer* player = session.user().Of<MyPlayers>().Find(in.ReadInt32());
  in.ReadByte();
  uint8_t stat = in.ReadByte(), before = in.ReadByte();
  int price = player ? PriceOfStep(*player, 0, PlayerAddStat{stat}) : kNoSuchStat;
  if (price == kNoSuchStat) return session.Reply(kNotPossible);
  int& grown = player->stats[stat];
  if (before != grown || price < 1 || player->playPoints < price)
    return session.Reply(Net::GProtocol::MyPlayerGrowthRefusal::TooFewPoints);
  player->playPoints -= price;
  ++grown;
  session.Reply(kDone, player->uniqueID, stat, uint8_t(grown), player->playPoints, kNotForSale);
}

ANSWER(PROTOCOL_TYPE::R_MYPLAYERCARD_GROWTHPITCHING) {
  CreatedPlayer* player = session.user().Of<MyPlayers>().Find(in.ReadInt32());
  in.ReadByte();
  uint8_t type = in.ReadByte();
  auto stat = in.ReadEnum<PlayerAddStat>();
  int16_t before = in.ReadInt16();
  auto* pitch =
      player && type > 0 ? FindIf(player->pitches, [&](const auto& each) { return each.type == type; }) : nullptr;
  int price = pitch ? PriceOfStep(*player, type, stat) : kNoSuchStat;
  if (price == kNoSuchStat) return session.Reply(kNotPossible);
  int& grown = CreatedPlayer::ValueOf(*pitch, stat);
  if (before != grown || price < 1 || player->playPoints < price)
    return session.Reply(Net::GProtocol::MyPlayerGrowthRefusal::TooFewPoints);
  player->playPoints -= price;
  ++grown;
  session.Reply(kDone, player->uniqueID, Written(*pitch), player->playPoints, kNotForSale);
}

ANSWER(PROTOCOL_TYPE::R_MYPLAYERCARD_PLAYPOINT_ITEMUSE) {
  User& user = session.user();
  in.ReadByte();
  CreatedPlayer* player = user.Of<MyPlayers>().Find(in.ReadInt32());
  auto used = in.ReadList([&] { return std::pair{in.ReadInt32(), in.ReadInt32()}; });
  if (!player || used.empty()) return session.Reply(kNotPossible);
  auto items = user.items;
  int64_t points = 0;
  for (auto [stackID, count] : used) {
    const ItemTBLData* item = PiecesOf(user, stackID) > 0 ? ItemTBL::Find(user.items[stackID].itemID) : nullptr;
    if (count < 1 || !user.Spend(stackID, ITEM_EFFECT_CATEGORY::PlayPoint, count)) {
      user.items = items;
      return session.Reply(kNoItem);
    }
    points += int64_t{item->itemEffectValue} * count;
  }
  player->playPoints += points;
  session.Reply(kDone, player->uniqueID,
                Counted<uint8_t>(used, [&](PacketWriter& out,
                                           const auto& stack) { out.Write(stack.first, PiecesOf(user, stack.first)); }),
                player->playPoints);
}

ANSWER(PROTOCOL_TYPE::R_MYPLAYERCARD_POSITION_ADD) {
  User& user = session.user();
  in.ReadByte();
  CreatedPlayer* player = user.Of<MyPlayers>().Find(in.ReadInt32());
  int stackID = in.ReadInt32(), count = in.ReadInt32(), position = in.ReadByte();
  const MyPlayerAddPositionData* lesson = MyPlayerAddPositionTBL::Find(position);
  if (!player || player->isPitcher || !lesson || count < 1) return session.Reply(kNotPossible);
  auto& learnt = player->positions[position];
  bool isNew = learnt.position != position;
  int room = kFullFitness - player->BaseFitness(position);
  if (!isNew && learnt.grown >= room) return session.Reply(Net::GProtocol::PositionRefusal::CannotLearnMore);
  bool isRightItem =
      PiecesOf(user, stackID) > 0 && user.items[stackID].itemID == MyplayerAddItemTBL::GetItemIdForBatter(position);
  if (!isRightItem || !user.Spend(stackID, ITEM_EFFECT_CATEGORY::ChangePositionItem, isNew ? 1 : count))
    return session.Reply(kNotPossible);
  learnt = {position, isNew ? 0 : std::min(learnt.grown + count * lesson->addSkill, room)};
  session.Reply(kDone, player->uniqueID, stackID, PiecesOf(user, stackID), uint8_t(position),
                uint8_t(isNew ? lesson->skill : learnt.grown));
}

ANSWER(PROTOCOL_TYPE::R_MYPLAYERCARD_PITCHINGTYPE_ADD) {
  User& user = session.user();
  in.ReadByte();
  CreatedPlayer* player = user.Of<MyPlayers>().Find(in.ReadInt32());
  int stackID = in.ReadInt32(), type = in.ReadByte(), slot = MyPlayerAddPitchTypeTBL::GetPitchingDirection(type);
  if (!player || !player->isPitcher || slot == 0 || player->pitches[slot - 1].type == type ||
      !MyPlayerAddPitchTBL::GetIsEnableAdd(player->form(), type))
    return session.Reply(kNotPossible);
  int itemID = PiecesOf(user, stackID) > 0 ? user.items[stackID].itemID : 0;
  const auto* lesson = MyplayerAddItemTBL::GetItemData(itemID);
  if (!lesson || lesson->useType != type || !MyplayerAddItemTBL::IsEqualToItemStyle(itemID, player->style()) ||
      !user.Spend(stackID, ITEM_EFFECT_CATEGORY::AddPitchItem, 1))
    return session.Reply(kNoItem);
  player->pitches[slot - 1] = {type};
  session.Reply(kDone, player->uniqueID, stackID, PiecesOf(user, stackID), Written(player->pitches[slot - 1]),
                uint8_t{0}, kNotForSale);
}

ANSWER(PROTOCOL_TYPE::R_MYPLAYERCARD_GROWTHABILITY_RESET) {
  User& user = session.user();
  in.ReadByte();
  CreatedPlayer* player = user.Of<MyPlayers>().Find(in.ReadInt32());
  const MyPlayerPlayAbilityResetData* price = MyPlayerPlayAbilityResetTBL::GetData();
  if (!player || !price) return session.Reply(kNotPossible);
  if (!PayFor(user, price->type, price->cost)) return session.Reply(Net::GProtocol::GrowthResetRefusal::CannotAfford);
  player->ResetGrowth();
  session.Reply(kDone, player->uniqueID, player->playPoints, user.gold, user.cash, kNotForSale,
                Counted<uint8_t>(player->pitches, [](PacketWriter& out, const auto& pitch) { pitch.Write(out); }));
}

/// Gives a player another motion for pitching or batting. Only one player can use a motion that the user has bought: if
/// another one has it, the two exchange theirs.
ANSWER(PROTOCOL_TYPE::R_MYPLAYER_FORM_SWAP) {
  MyPlayers& created = session.user().Of<MyPlayers>();
  CreatedPlayer* player = created.Find(in.ReadInt32());
  in.ReadByte();
  in.ReadInt32();
  int wanted = in.ReadInt32();
  const ChargeFormData* form = ChargeFormTBL::GetData(wanted);
  bool fits = player && form && form->formPosition == player->role() &&
              (!player->isPitcher || form->formStyle == player->style());
  if (!fits || !Contains(created.motions, wanted) || player->motionUID == wanted) return session.Reply(kNotPossible);
  std::vector<std::pair<int, int>> changed;
  for (auto& [id, other] : created.players) {
    if (!form->isSold() || other.motionUID != wanted) continue;
    other.motionUID = player->motionUID;
    changed.emplace_back(id, other.motionUID);
  }
  player->motionUID = wanted;
  changed.emplace_back(player->uniqueID, wanted);
  session.Reply(kDone, player->uniqueID, Counted<uint8_t>(changed, [](PacketWriter& out, const auto& swap) {
                  out.Write(swap.first, swap.second);
                }));
}
