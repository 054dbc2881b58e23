/*
 * Calculates a created player's base stats, position grades and pitches, and records his growth.
 * `positionGrowStat` and `pitchGrowStat` hold what he has learnt, and `SetTendencyStat` builds the
 * card's values from them again: first the basis from the table, then learnt positions and pitches
 * with their growth, and the tendency's bonus at the end. The setters for single positions and
 * pitches change the record and repeat only the steps that depend on it.
 */
#include "cards/myplayer/MyPlayerAddPitchTBL.h"
#include "cards/myplayer/MyPlayerBase.h"
#include "cards/myplayer/MyPlayerGrowthTables.h"
#include "cards/myplayer/MyPlayerStatTables.h"
#include "cards/utility/PlayerUtility.h"

namespace {

/// The index of a kind of pitch, such as the slider, in `PitchSlots`; -1 for an unknown kind. Similar pitches share a
/// slot.
int PlaceOf(int type) { return type > 0 ? MyPlayerAddPitchTypeTBL::GetPitchingDirection(type) - 1 : -1; }

}  // namespace

const MyPlayerBasisStatData* MyPlayerBase::Basis() const {
  return MyPlayerBasisStatTBL::GetMyPlayerBasisStatData(position, ToInt(playerBase->mainPosition()), playerForm);
}

void MyPlayerBase::SetTendencyStat(int type) {
  tendencyType = type;
  // Clears the bonus of the previous call, which would otherwise be added a second time.
  playerBase->baseStatus().Reset();
  if (const MyPlayerBasisStatData* basis = Basis()) {
    TakeBasis(*basis);
    SetLearntPositions();
    SetGrownPositions();
    // Has to come before `SetGrownPitches`, which takes an entry's index for its slot.
    SortPitches();
    SetMasterPitches();
    SetGrownPitches();
    playerBase->SetBaseStatus_MyPlayer();
  }
  // The bonus goes into the base status and not into `PlayerData`, so the next calculation starts
  // from the table's plain values. Without a basis, it is all that is added after the reset.
  AddTendency(false);
}

void MyPlayerBase::TakeBasis(const MyPlayerBasisStatData& basis) {
  PlayerData& data = playerData();
  data.batterStat = basis.batterStat;
  data.pitcherStat = basis.pitcherStat;
  // If the user has just made him another kind of pitcher, his former pitches have to go.
  data.pitchStat = {};
  for (int i = 0; i < kPitchSlotCount; ++i) {
    // The kind of pitch decides the slot, not its place in the row. A kind of 0 gives -1 and is
    // left out.
    int place = PlaceOf(basis.pitchStatType[i]);
    if (basis.pitchStat[i].isValid() && place >= 0) At(data.pitchStat, place) = basis.pitchStat[i];
  }
  playerBase->SetPositionStat(basis.position);
}

void MyPlayerBase::SetLearntPositions() {
  for (int i = ToInt(PlayerPosition::C); i < kPositionCount; ++i) {
    // An entry counts as learnt if it holds its own index, which the default 255 never does. The
    // main position is skipped to keep the grade that the basis gave it.
    if (positionGrowStat[i].position != i || i == ToInt(playerBase->mainPosition())) continue;
    if (auto skill = MyPlayerAddPositionTBL::GetBaseSkill(i)) playerBase->SetPositionStat(i, *skill);
  }
}

void MyPlayerBase::SetGrownPositions() {
  // Emptied first, so that a position which is no longer learnt doesn't keep its old growth.
  playerBase->addPositionStat = {};
  for (int i = ToInt(PlayerPosition::C); i < kPositionCount; ++i) {
    const auto& [position, grown] = positionGrowStat[i];
    if (position == i && grown > 0) playerBase->AddPositionStat(i, grown);
  }
}

void MyPlayerBase::SortPitches() {
  PitchSlots sorted;
  sorted.fill({.pitchID = -1});
  for (const PlayerPitchStat& pitch : pitchGrowStat) {
    int place = PlaceOf(pitch.pitchID);
    // Direction 3 goes to index 2. Empty entries are dropped, and if two kinds share a slot, the
    // later one stays.
    if (HasIndex(sorted, place)) sorted[place] = pitch;
  }
  pitchGrowStat = sorted;
}

void MyPlayerBase::SetMasterPitches() {
  for (const PlayerPitchStat& learnt : pitchGrowStat) {
    const MyPlayerAddPitchData* pitch = learnt.isValid() ? ConvertPitchId(learnt.pitchID) : nullptr;
    // A learnt pitch replaces the one that the basis put into this slot. Only the table's values
    // are stored here; the growth is kept apart, in the card's grow status.
    if (pitch) At(playerData().pitchStat, PlaceOf(learnt.pitchID)) = {pitch->pitchingID, pitch->pitchStat};
  }
}

void MyPlayerBase::SetGrownPitches() {
  int form = ToInt(playerBase->pitcherHand());
  for (int i = 0; i < kPitchSlotCount; ++i) {
    const PlayerPitchStat& grown = pitchGrowStat[i];
    // Empty slots are written, too, so that the card keeps no growth of a pitch that is gone. The
    // form counts from 0 here, while `MyPlayerAddPitchTBL` counts from 1.
    playerBase->growStatus().PitchStatsSet(i, grown.ConvertNClone_MyPlayer(form, grown.pitchID));
  }
}

void MyPlayerBase::AddTendency(bool isOnlyPitches) {
  const auto* tendency = MyPlayerTendencyUpStatTBL::GetAddStat(position, tendencyType);
  for (int i = 0; tendency && i < kStatCount; ++i) {
    PlayerAddStat stat{i};
    // After a pitch was added, only the pitches in the base status are new. The other stats still
    // have their bonus, and would get it twice.
    if (tendency->addStat[i] > 0 && (!isOnlyPitches || StatUnit::IsPitchingStat(stat))) {
      playerBase->baseStatus().Add(stat, tendency->addStat[i]);
    }
  }
}

void MyPlayerBase::SetInitPitchData() {
  const MyPlayerBasisStatData* basis = Basis();
  if (!basis) return;
  // Only the kinds are stored here, in the order of the row; `SortPitches` then moves each to its
  // slot.
  for (int i = 0; i < kPitchSlotCount; ++i) pitchGrowStat[i].pitchID = basis->pitchStatType[i];
  SortPitches();
}

void MyPlayerBase::SetPositionGrowStatID(int index, int addCompetence) {
  MyPlayerPositionAddStat& learnt = At(positionGrowStat, index);
  // The first call for a position only marks it as learnt and doesn't use `addCompetence`. Calling
  // with 4 and 10 twice teaches position 4, then stores 10 as its growth.
  if (learnt.position == index) {
    learnt.positionGrowStat = addCompetence;
    playerBase->AddPositionStat(index, addCompetence);
  } else {
    learnt.position = index;
    SetLearntPositions();
  }
}

void MyPlayerBase::SetGrowPitchStatID(int type, int control, int move, int power, int speed) {
  for (PlayerPitchStat& pitch : pitchGrowStat) {
    // The values replace the former growth and are not added to it. A kind that he hasn't learnt
    // changes nothing.
    if (pitch.pitchID == type) pitch.pitchStat = {control, move, power, speed};
  }
  SetGrownPitches();
}

void MyPlayerBase::SetAddPitchStatID(int type, int control, int move, int power, int speed) {
  int place = PlaceOf(type);
  if (!HasIndex(pitchGrowStat, place)) return;
  // Takes the slot even if a similar pitch is in it; that pitch and its growth are lost.
  pitchGrowStat[place] = {type, {control, move, power, speed}};
  SetMasterPitches();
  SetGrownPitches();
  // This overwrites the pitches together with their bonus, which is why `AddTendency` has to
  // follow.
  playerBase->baseStatus().pitchStats = playerData().pitchStat;
  playerBase->baseStatus().OnRefresh();
  AddTendency(true);
}

void MyPlayerBase::ResetGrowth() {
  playerBase->growStatus().Reset();
  for (PlayerPitchStat& pitch : pitchGrowStat) pitch.Reset();
  positionGrowStat.fill({});
  int main = ToInt(playerBase->mainPosition());
  // The main position stays learnt, with no growth. The calculation below then brings the card
  // into line with the emptied records.
  if (HasIndex(positionGrowStat, main)) positionGrowStat[main] = {main, 0};
  SetTendencyStat(tendencyType);
}

const MyPlayerAddPitchData* MyPlayerBase::ConvertPitchId(int type) const {
  return MyPlayerAddPitchTBL::GetPitchingData(ToInt(playerBase->pitcherHand()) + 1, type);
}

std::string MyPlayerBase::GetPitchString(int type) const {
  int place = PlaceOf(type);
  const PitchSlots& pitches = playerBase->playerData->pitchStat;
  // Names the pitch that is in the slot now, which can be a similar one of another kind.
  return HasIndex(pitches, place) ? Manage::Utility::GetPitchTypeString(pitches[place].pitchID) : "";
}

bool MyPlayerBase::IsEnableAddPitch(int type) const {
  return MyPlayerAddPitchTBL::GetIsEnableAdd(ToInt(playerBase->pitcherHand()) + 1, type);
}

const PlayerPitchStat* MyPlayerBase::GrowthOf(int type) const {
  int place = PlaceOf(type);
  return HasIndex(pitchGrowStat, place) ? &pitchGrowStat[place] : nullptr;
}

bool MyPlayerBase::IsExistPitchType(int type) const {
  const PlayerPitchStat* growth = GrowthOf(type);
  return growth && growth->pitchID == type;
}

bool MyPlayerBase::IsExistPitchData(int type) const {
  const PlayerPitchStat* growth = GrowthOf(type);
  return growth && growth->isValid();
}

bool MyPlayerBase::IsGrowValue() const {
  // Learnt positions don't count as growth here, nor does a learnt pitch whose values are all
  // still 0.
  auto isGrown = [](int value) { return value > 0; };
  return std::ranges::any_of(playerBase->growStatus().stats, isGrown) ||
         std::ranges::any_of(pitchGrowStat,
                             [&](const auto& pitch) { return std::ranges::any_of(pitch.pitchStat, isGrown); });
}

int64_t MyPlayerBase::GetMyPlayerUsedPoint() const {
  int kind = playerBase->isPitcher() ? kPitcher : kFielder;
  int64_t points = 0;
  for (int value : playerBase->growStatus().stats) points += MyPlayerPlayUPAbilityTBL::GetTotalValue(kind, value);
  for (const PlayerPitchStat& pitch : pitchGrowStat) {
    // Pitch values are always priced as a pitcher's, as in `GrowthStep::OfPitches`.
    for (int value : pitch.pitchStat) points += MyPlayerPlayUPAbilityTBL::GetTotalValue(kPitcher, value);
  }
  return points;
}
