/*
 * Fills the managers with cards, rosters, staff and user-created players from the login's load
 * messages. Each handler makes a `LoadEvent` and gives it functions that read entries in the order
 * of the packet and return a change, a closure that holds the values read. The packet is used
 * while the sections are read and the managers while the changes run. The order of the sections
 * matters twice: it is the layout of the message, and later changes look up what earlier ones have
 * built. `event.Apply()` gives the handler's result.
 */
#include "cards/CardManager.h"
#include "cards/collection/CollectionManager.h"
#include "cards/rosters/RosterManager.h"
#include "cards/staff/StaffManager.h"
#include "crafting/myplayer/MyPlayerManager.h"
#include "economy/market/AuctionManager.h"
#include "shell/login/LoadEvent.h"
#include "shell/login/LoadMessages.h"
#include "team/growth/messages/GrowthFields.h"
#include "team/roster/LineupEntry.h"

namespace Net::GProtocol {
namespace {

// The message has no count in front of the slots, so this number is part of its layout.
constexpr int kMyPlayerSlots = 3;
constexpr const char* kNoCard = "[LOAD] card({0}) find is failed!";
constexpr const char* kNoPlayer = "Failed to find Player. UID[{0}]";
constexpr const char* kNoStaff = "[OnRecv_E_LOAD_CARDINFO] StaffCard({0}) find is failed!";

/// Returns a change for `LoadEvent`: it calls `apply` with the card, or logs `missing` if the user does not have that
/// card.
template <class Apply>
auto OnCard(int uniqueID, const char* missing, Apply apply) {
  // The closure copies the pointer `missing`, not the text, so callers pass constants that live as
  // long as the program.
  return [=] {
    Ptr<PlayerBase> card = CardManager::Inst().FindCard(uniqueID);
    if (!card) return Log::Warning(missing, uniqueID);
    apply(*card);
  };
}

using Growth::ReadStat;
using Growth::ReadStatValues;

// Members are initialised in the order of their declaration, whatever the constructor's list says.
// The three fields must therefore stay in packet order: id, stat, value.
struct CardStat {
  explicit CardStat(PacketRead& in) : uniqueID(in.ReadInt32()), stat(ReadStat(in)), value(in.ReadByte()) {}

  int uniqueID;
  PlayerAddStat stat;
  uint8_t value;
};

/// What a normal card and a user-created player have in common.
struct CardState {
  explicit CardState(PacketRead& in) {
    // This byte is read just to reach `playStyle` behind it.
    uint8_t unused;
    in.Into(enchant, isLock, skillUID, price, unused);
    playStyle = in.ReadEnum<PlayStyle>();
    in.Into(rank, isMyPlayer);
  }
  // Leaves out `enchant` and `rank`, because the callers pass these to the manager's build method
  // before they call this.
  void ApplyTo(PlayerBase& card) const {
    card.SetRemainRecharter(kFullContract);
    card.SetRentalState(0);
    card.isLock = isLock;
    card.skillUID = skillUID;
    card.price = price;
    card.playStyle = playStyle;
    card.isMyPlayer = isMyPlayer;
  }

  uint8_t enchant, rank;
  bool isLock, isMyPlayer;
  int skillUID;
  int64_t price;
  PlayStyle playStyle;
};

auto ReadRoster(PacketRead& in) {
  int rosterNo = in.ReadByte(), unused;
  std::array<int, 5> abilities;
  for (int& id : abilities) id = in.ReadInt32();
  // Moves past two integers that end the entry; without this the next entry would start in the
  // wrong place.
  in.Into(unused, unused);
  return [=] { RosterManager::Inst().BuildRoster(rosterNo)->ApplyTeamAbility(abilities); };
}

auto ReadCard(PacketRead& in) {
  int uniqueID, playerID;
  in.Into(uniqueID, playerID);
  // `CardState` is read while the closure is being created, straight after the two ids, and not
  // when the change runs.
  return [=, state = CardState(in)] {
    if (auto card = CardManager::Inst().BuildCard(uniqueID, playerID, state.enchant, state.rank)) state.ApplyTo(*card);
  };
}

auto ReadTrainingStat(PacketRead& in) {
  CardStat entry(in);
  return OnCard(entry.uniqueID, kNoCard, [=](PlayerBase& card) { card.trainingStatus().Set(entry.stat, entry.value); });
}

auto ReadLineupPlace(PacketRead& in) {
  return [place = LineupEntry::Read(in)] {
    // Roster and card are looked up when the change runs, since the same message may bring them in
    // an earlier section.
    place.PlaceIn(RosterManager::Inst().FindRoster(place.rosterNo),
                  [](int uniqueID) { return CardManager::Inst().FindCard(uniqueID); });
  };
}

void ReadStaff(PacketRead& in, LoadEvent& event) {
  event.Section([&] {
    int uniqueID, staffID;
    bool isLock;
    uint8_t unused, style;
    in.Into(uniqueID, staffID, isLock, unused, style);
    return [=] { StaffManager::Inst().Receive(uniqueID, staffID, style, isLock); };
  });
  event.Section<uint16_t>([&] {
    // Declarators are evaluated from left to right, so id, stat and value are read in packet
    // order. As arguments of one call the reads would have no fixed order.
    int uniqueID = in.ReadInt32(), stat = in.ReadByte(), value = in.ReadByte();
    return [=] {
      Ptr<StaffBase> staff = StaffManager::Inst().FindCard(uniqueID);
      if (!staff) return Log::Warning(kNoStaff, uniqueID);
      staff->AddStat(PlayerAddStat(stat), value);
    };
  });
  event.Section([&] {
    int rosterNo = in.ReadByte(), slot = in.ReadByte(), uniqueID = in.ReadInt32();
    return [=] {
      Ptr<Roster> roster = RosterManager::Inst().FindRoster(rosterNo);
      Ptr<StaffBase> staff = StaffManager::Inst().FindCard(uniqueID);
      if (!roster) return Log::Warning("[OnRecv_E_LOAD_CARDINFO] roster({0}) find is failed!", rosterNo);
      if (!staff) return Log::Warning(kNoStaff, uniqueID);
      // Slots count from 1 in the message and from 0 here, so slot 1 becomes 0.
      roster->ApplyStaffLineup(slot - 1, staff);
    };
  });
}

// One layout serves two kinds of progress. Kind 0 passes both amounts and the bonus to the enchant
// experience; kind 1 stores the amounts as awakening experience and doesn't use the bonus. The
// awakened flag is set for both.
auto ReadExperience(PacketRead& in, LoadEvent& event) {
  constexpr uint8_t kEnchant = 0, kAwakening = 1;
  int uniqueID, enchantBonus;
  uint8_t kind;
  int64_t needed, gained;
  bool isAwakened;
  in.Into(uniqueID, kind, needed, gained, enchantBonus, isAwakened);
  // The whole entry has been read by now, so a kind above 1 fails the event without shifting the
  // reads that follow.
  if (kind > kAwakening) event.Fail();
  return OnCard(uniqueID, kNoCard, [=](PlayerBase& card) {
    card.Set_Awakening(isAwakened);
    if (kind == kEnchant) return card.SetEnchantExp(needed, gained, enchantBonus);
    // Replaces the price that `CardState::ApplyTo` has set, so this section must stay behind the
    // one that builds the cards.
    card.price = needed;
    card.Set_AwakeningRequiredEXP(needed);
    card.Set_AwakeningEXP(gained);
  });
}

// Reads two sections: the grade with the open steps of each stat, then the grown steps. A value's
// index in `steps` is its `PlayerAddStat` number.
void ReadPotential(PacketRead& in, LoadEvent& event) {
  event.Section([&] {
    int uniqueID = in.ReadInt32();
    auto grade = in.ReadEnum<PotentialGrade>();
    return OnCard(uniqueID, kNoPlayer, [grade, steps = ReadStatValues(in)](PlayerBase& card) {
      card.Set_PotentialGrade(grade);
      for (int stat = 0; stat < kStatCount; ++stat) card.Set_PotentialOpen(PlayerAddStat(stat), steps[stat]);
    });
  });
  event.Section<int16_t>([&] {
    int uniqueID = in.ReadInt32();
    return OnCard(uniqueID, kNoPlayer, [steps = ReadStatValues(in)](PlayerBase& card) {
      for (int stat = 0; stat < kStatCount; ++stat) card.Set_PotentialGrown(PlayerAddStat(stat), steps[stat]);
    });
  });
}

// For data without which the event counts as failed. `OnCard`, in contrast, logs a missing card
// and leaves the event as it is.
void Abandon(LoadEvent& event, std::string_view message, const std::string& why) {
  Log::Warning("[GProtocol_Account] Error! OnRecv_{0} - Not found {1}", message, why);
  event.Fail();
}

auto ReadTrainingGrade(PacketRead& in, LoadEvent& event, std::string_view message) {
  int uniqueID = in.ReadInt32();
  auto phase = in.ReadEnum<TrainingPhase>();
  auto grade = in.ReadEnum<TrainingGrade>();
  // `event` is held by reference because the change may have to fail it while it runs. It is a
  // local of the handler, so the change must not outlive the handler's call to `Apply`.
  return [=, &event, added = ReadStatValues(in)] {
    Ptr<PlayerBase> card = CardManager::Inst().FindCard(uniqueID);
    if (!card) return Abandon(event, message, Format("card! uniqueId : {0}", uniqueID));
    card->training.SetGrade(phase, grade, added);
    // `isMyPlayer` comes from `CardState::ApplyTo`, so the card's own section has to be applied
    // before this one.
    if (!card->isMyPlayer) card->SetTraningBounsStatus();
  };
}

// Reads one slot, whose size in the packet doesn't depend on whether it is in use: positions,
// costume and pitches follow for an empty slot too, so they are read before the id decides
// anything.
auto ReadMyPlayerSlot(PacketRead& in) {
  uint8_t slotNo, teamNo, backNO, isPitcher, handType, tendencyType, hand, mainPosition;
  bool isLock;
  int uniqueID, formSubSection, specialMotionID;
  std::string name;
  int64_t playPoint;
  in.Into(slotNo, isLock, uniqueID, name, teamNo, backNO, isPitcher, handType, formSubSection, specialMotionID,
          tendencyType, hand, mainPosition, playPoint);
  // The number becomes a `PlayerPosition` below, so it must be in range. An empty slot, with id 0,
  // may hold any number here.
  if (uniqueID > 0 && mainPosition >= kPositionCount) throw GameError("a user-created player without a position");
  std::array<MyPlayerPositionAddStat, kPositionCount> positions;
  // Values in braces are evaluated from left to right, which keeps these reads, and those of the
  // pitches below, in packet order.
  for (auto& position : positions) position = {in.ReadByte(), in.ReadByte()};
  MyPlayerCostumeData costume;
  for (int& value : costume.myPlayerCostumeData) value = in.ReadInt32();
  PitchSlots pitches;
  for (auto& pitch : pitches) pitch = {in.ReadByte(), {in.ReadInt16(), in.ReadInt16(), in.ReadInt16(), in.ReadInt16()}};

  return [=] {
    // The slot is listed even if it is empty or its player isn't found; the rest of the change
    // needs the player.
    MyPlayerManager::Inst().myplayerSlotData.push_back({slotNo, isLock, uniqueID == 0});
    Ptr<MyPlayerBase> player = uniqueID > 0 ? CardManager::Inst().FindCard_MyPlayer(uniqueID) : nullptr;
    if (!player) return;
    player->slotNo = slotNo;
    player->playPoint = playPoint;
    player->positionGrowStat = positions;
    player->costumeDataValue = costume;
    player->pitchGrowStat = pitches;
    player->Fill({.name = name,
                  .teamNo = teamNo,
                  .backNO = backNO,
                  .isPitcher = isPitcher == 1,
                  .hand = hand,
                  .handType = handType,
                  .formSubSection = formSubSection,
                  .specialMotionID = specialMotionID,
                  .mainPosition = PlayerPosition(mainPosition),
                  .tendencyType = tendencyType});
  };
}

}  // namespace

// Rosters and cards come first, because the stats, line-up places, experience and potential after
// them are looked up by id.
Result OnRecv_E_LOAD_CARDINFO(PacketRead& in) {
  LoadEvent event(in, LoadEvent::Kind::Piece);
  event.Section([&] { return ReadRoster(in); });
  event.Section([&] { return ReadCard(in); });
  event.Section<uint16_t>([&] { return ReadTrainingStat(in); });
  event.Section([&] { return ReadLineupPlace(in); });
  // Reads nothing from the packet; it is queued here so that the check sees the cards built above.
  event.Later([] { CollectionManager::Inst().CheckingCardLogin(CardManager::Inst().GetPlayers()); });
  event.Section([&] { return [playerID = in.ReadInt32()] { AuctionManager::Inst().AddFavorite(playerID); }; });
  ReadStaff(in, event);
  event.Section([&] { return ReadExperience(in, event); });
  ReadPotential(in, event);
  // The closing byte decides whether this message counts as a step of the login; with any value
  // but 1 its data is still applied.
  if (in.ReadByte() == 1) event.CountStep();
  return event.Apply();
}

Result OnRecv_E_LOAD_CARDINFO_EX(PacketRead& in) {
  static constexpr std::string_view kName = "E_LOAD_CARDINFO_EX";
  LoadEvent event(in);
  // `kName` is static, so the closures below can use it without a capture, and the view passed
  // here stays valid.
  event.Section<uint16_t>([&] { return ReadTrainingGrade(in, event, kName); });
  event.Section<int16_t>([&] {
    CardStat extra(in);
    return OnCard(extra.uniqueID, kNoPlayer, [extra, &event](PlayerBase& card) {
      PotentialAddStat* potential = card.Get_PotentialAddStat(extra.stat);
      if (!potential) return Abandon(event, kName, Format("PotentialAddStat type : {0}", extra.stat));
      // The potential of a stat grows in steps, each in an open slot, and the user can open extra slots. The server's
      // `grownStep` counts both kinds, so the steps beyond `openStep` have grown in extra slots.
      int grownInExtra = std::max(0, potential->grownStep - potential->openStep);
      // With 7 grown and 5 open steps, 2 go to the extra slots and 5 remain as normal growth. With
      // 3 grown and 5 open, the extra part is 0 and all 3 remain.
      potential->SetExSlot(extra.value, grownInExtra);
      card.Set_PotentialGrown(extra.stat, potential->grownStep - grownInExtra);
    });
  });
  event.Section<int16_t>([&] {
    CardStat transfer(in);
    return OnCard(transfer.uniqueID, kNoPlayer, [transfer, &event](PlayerBase& card) {
      if (card.Get_StatsTransfer(transfer.stat)) return card.SetTransferStats(transfer.stat, transfer.value);
      Abandon(event, kName, Format("statsTransfers type : {0}", transfer.stat));
    });
  });
  return event.Apply();
}

Result OnRecv_E_LOAD_MYPLAYERINFO(PacketRead& in) {
  LoadEvent event(in);
  event.Section([&] {
    int uniqueID = in.ReadInt32();
    return [uniqueID, state = CardState(in)] {
      Ptr<MyPlayerBase> player = CardManager::Inst().BuildCard_MyPlayer(uniqueID, state.enchant, state.rank);
      if (player) state.ApplyTo(*player->playerBase);
    };
  });
  // Queued ahead of the slots, so a repeated message replaces the list; without it three slots
  // would become six.
  event.Later([] { MyPlayerManager::Inst().myplayerSlotData.clear(); });
  // The slot is read at once, as an argument of `Later`; just its change waits.
  for (int slot = 0; slot < kMyPlayerSlots; ++slot) event.Later(ReadMyPlayerSlot(in));
  event.Section([&] { return ReadTrainingStat(in); });
  event.Section([&] { return ReadLineupPlace(in); });
  event.Section([&] { return ReadTrainingGrade(in, event, "E_LOAD_MYPLAYERINFO"); });
  event.Section([&] {
    return [growth = CardStat(in)] {
      Ptr<PlayerBase> card = CardManager::Inst().FindCard(growth.uniqueID);
      // A value of 0 leaves the status untouched, and a missing card is passed over without a
      // warning.
      if (card && growth.value != 0) card->growStatus().Set(growth.stat, growth.value);
    };
  });
  event.Section([&] { return [motionID = in.ReadInt32()] { MyPlayerManager::Inst().SetHaveMotion(motionID); }; });
  return event.Apply();
}

}  // namespace Net::GProtocol
