#include "standin/myplayer/MyPlayers.h"

#include "cards/PlayerBase.h"
#include "cards/myplayer/MyPlayerBase.h"
#include "cards/myplayer/MyPlayerGrowthTables.h"
#include "cards/myplayer/MyPlayerStatTables.h"
#include "net/PacketWriter.h"
#include "standin/keeping/KeptAsJson.h"

USER_KEEPS(MyPlayers)

namespace StandIn {

int& CreatedPlayer::ValueOf(Pitch& pitch, PlayerAddStat stat) {
  using enum PlayerAddStat;
  constexpr std::array kOrder{P_Control, P_Movement, P_Power, P_Speed};
  return At(pitch.grown, int(std::ranges::find(kOrder, stat) - kOrder.begin()));
}

int CreatedPlayer::role() const { return isPitcher ? MyPlayerBase::kPitcher : MyPlayerBase::kFielder; }

const MyPlayerBasisStatData* CreatedPlayer::Basis() const {
  return MyPlayerBasisStatTBL::GetMyPlayerBasisStatData(role(), mainPosition, handType);
}

int CreatedPlayer::BaseFitness(int position) const {
  const auto* basis = Basis();
  const auto* taught = MyPlayerAddPositionTBL::Find(position);
  if (position == mainPosition) return basis ? At(basis->position, position) : 0;
  return taught ? taught->skill : 0;
}

Ptr<MyPlayerBase> CreatedPlayer::Build() const {
  auto player = MakePtr<MyPlayerBase>(uniqueID);
  for (int place = 0; place < Count(positions); ++place)
    player->positionGrowStat[place] = {positions[place].position, positions[place].grown};
  for (int place = 0; place < Count(pitches); ++place)
    player->pitchGrowStat[place] = {pitches[place].type, pitches[place].grown};
  player->Fill({.name = name,
                .teamNo = teamNo,
                .backNO = backNO,
                .isPitcher = isPitcher,
                .hand = hand,
                .handType = handType,
                .formSubSection = formSubSection,
                .specialMotionID = motionUID,
                .mainPosition = PlayerPosition(mainPosition),
                .tendencyType = tendency});
  // Sets only the stats that have grown: setting a pitching stat, even to 0, would overwrite what each pitch has grown.
  for (int stat = 0; stat < kStatCount; ++stat) {
    if (stats[stat] > 0) player->playerBase->growStatus().Set(PlayerAddStat(stat), stats[stat]);
  }
  return player;
}

void CreatedPlayer::SetBeginnings() {
  At(positions, mainPosition) = {mainPosition, 0};
  const auto* basis = Basis();
  if (!basis) return;
  for (int type : basis->pitchStatType) {
    if (int slot = MyPlayerAddPitchTypeTBL::GetPitchingDirection(type)) pitches[slot - 1].type = type;
  }
}

int64_t CreatedPlayer::ResetGrowth() {
  int64_t points = 0;
  for (int& grown : stats) {
    points += MyPlayerPlayUPAbilityTBL::GetTotalValue(role(), std::exchange(grown, 0));
  }
  for (Pitch& pitch : pitches) {
    for (int& grown : pitch.grown)
      points += MyPlayerPlayUPAbilityTBL::GetTotalValue(MyPlayerBase::kPitcher, std::exchange(grown, 0));
  }
  positions = {};
  At(positions, mainPosition) = {mainPosition, 0};
  playPoints += points;
  return points;
}

void CreatedPlayer::Pitch::Write(PacketWriter& out) const {
  out.Write(uint8_t(type));
  for (int value : grown) out.Write(int16_t(value));
}

void CreatedPlayer::WriteLooks(PacketWriter& out) const {
  for (int value : looks) out.Write(value);
}

void CreatedPlayer::WriteSlot(PacketWriter& out) const {
  out.Write(name, teamNo, backNO, isPitcher, handType, formSubSection, motionUID, tendency, hand, mainPosition,
            playPoints);
  WritePositions(out);
  WriteLooks(out);
  WritePitches(out);
}

void CreatedPlayer::WritePositions(PacketWriter& out) const {
  for (const Position& learnt : positions) out.Write(uint8_t(learnt.position), uint8_t(learnt.grown));
}

void CreatedPlayer::WritePitches(PacketWriter& out) const {
  for (const Pitch& pitch : pitches) pitch.Write(out);
}

void CreatedPlayer::WriteGrowth(PacketWriter& out) const {
  for (int grown : stats) out.Write(uint8_t(grown));
}

CreatedPlayer* MyPlayers::Find(int uniqueID) {
  auto found = players.find(uniqueID);
  return found == players.end() ? nullptr : &found->second;
}

CreatedPlayer* MyPlayers::InSlot(int slotNo) {
  for (auto& [id, player] : players) {
    if (player.slotNo == slotNo) return &player;
  }
  return nullptr;
}

void MyPlayers::Own(int motionUID) {
  if (!Contains(motions, motionUID)) motions.push_back(motionUID);
}

bool HasPlayer(const User& user, int uniqueID) {
  return user.cards.contains(uniqueID) || user.Of<MyPlayers>().Find(uniqueID);
}

void WriteMyPlayerInfo(PacketWriter& out, const User& user) {
  constexpr uint8_t kNone = 0;
  MyPlayers created = user.Of<MyPlayers>();
  out.WriteCount<uint8_t>(created.players.size());
  for (const auto& [id, player] : created.players) {
    out.Write(id, /*enchant*/ kNone, player.isLock, player.skillUID, /*price*/ int64_t{0}, kNone, player.playStyle,
              /*rank*/ kNone, /*user-created*/ true);
  }
  for (int slot = 1; slot <= MyPlayers::kSlots; ++slot) {
    const CreatedPlayer* player = created.InSlot(slot);
    out.Write(uint8_t(slot), !created.IsOpen(slot), player ? player->uniqueID : 0);
    (player ? *player : CreatedPlayer()).WriteSlot(out);
  }
  out.Write(/*trained stats*/ kNone);
  std::vector<LineupPlace> fielded;
  std::ranges::copy_if(user.lineup, std::back_inserter(fielded),
                       [&](const LineupPlace& place) { return created.players.contains(place.uniqueID); });
  out.WriteCount<uint8_t>(fielded.size());
  for (const LineupPlace& place : fielded) {
    out.Write(place.rosterNo, place.position, place.index, place.uniqueID, place.isWithDH);
  }
  out.Write(/*trained phases*/ kNone);
  std::vector<std::tuple<int, uint8_t, uint8_t>> grown;
  for (const auto& [id, player] : created.players) {
    for (int stat = 0; stat < kStatCount; ++stat) {
      if (player.stats[stat] > 0) grown.emplace_back(id, stat, player.stats[stat]);
    }
  }
  out.WriteCount<uint8_t>(grown.size());
  for (auto [id, stat, value] : grown) out.Write(id, stat, value);
  out.WriteCount<uint8_t>(created.motions.size());
  for (int motion : created.motions) out.Write(motion);
}

}  // namespace StandIn
