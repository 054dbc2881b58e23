/*
 * Builds a player card on top of a master row, copies cards, and keeps their position fitness and
 * stamina. Reads of the master row go through row(), which falls back to a shared empty row when
 * playerData is null. Rows from PlayerTBL can be shared between cards, so changes go through
 * EditPlayerData, which first gives the card a row of its own. Replacing the row by SetPlayerData
 * also reads the positions and fills the stat layers again. Stamina is stored both as a rate and
 * as a value, and each setter derives one from the other with the current P_Stamina stat.
 */
#include "cards/PlayerBase.h"

#include "app/tables/constants/GameCommonTBL.h"
#include "cards/CardEquipment.h"
#include "cards/PlayerFactory.h"
#include "cards/myplayer/MyPlayerBase.h"
#include "cards/tables/PlayerDefineKindTBL.h"
#include "cards/tables/PlayerPartsTBL.h"
#include "cards/tables/PlayerPositionTBL.h"
#include "cards/tables/PlayerTBL.h"
#include "cards/utility/PlayerUtility.h"

namespace {
// Caps a position's own fitness and its bonus separately, not their sum.
constexpr int kFullFitness = 100;
}

// All other constructors end up here. playerStatus is built from row(), which works because
// playerData is declared before it in the class and so is already set.
PlayerBase::PlayerBase(int uniqueID, Ptr<const PlayerData> data, bool isMyPlayer)
    : uniqueID(uniqueID),
      playerData(std::move(data)),
      playerStatus(row()),
      isMyPlayer(isMyPlayer),
      equipment(std::make_unique<CardEquipment>()) {
  using L = StatusCategory;
  for (L layer : {L::Base, L::Enchant, L::Training, L::Equip, L::BadgeEx, L::Uniform, L::Rank, L::SpecialBonus}) {
    playerStatus.Add(layer, /*bOver*/ true, /*bUnGrow*/ true);
  }
  // Grow is the one layer added with bUnGrow false.
  playerStatus.Add(L::Grow, /*bOver*/ true, /*bUnGrow*/ false);
  if (!isMyPlayer) {
    for (L layer : {L::Awakening, L::Potential, L::StatsTransfer})
      playerStatus.Add(layer, /*bOver*/ true, /*bUnGrow*/ true);
  }
  // The layers have to be added before they are filled.
  InitStatus();
}

PlayerBase::PlayerBase(int uniqueID, int playerID)
    : PlayerBase(uniqueID, PlayerTBL::Keep(PlayerTBL::GetData(playerID))) {}

// The row must not be null here, because the body reads partsID and positionID straight from it.
PlayerBase::PlayerBase(int uniqueID, Ptr<const PlayerData> data) : PlayerBase(uniqueID, std::move(data), false) {
  isSpecialMotion = IsSpecialMotion(playerData->partsID);
  isPSpecialMotion = IsPSpecialMotion(playerData->partsID);
  ReadPositions();
}

// With a null row, row() returns NoRow(), and the fitness comes from the caller instead of the
// position table.
PlayerBase::PlayerBase(int uniqueID, const PositionValues& position) : PlayerBase(uniqueID, nullptr, false) {
  SetPositionStat(position);
}

PlayerBase::PlayerBase(int uniqueID) : PlayerBase(uniqueID, MakePtr<PlayerData>(), false) {}

PlayerBase::PlayerBase(bool isMyPlayer) : PlayerBase(0, MakePtr<PlayerData>(), isMyPlayer) {}

PlayerBase::~PlayerBase() = default;

// One constant object serves all cards without a row. Position and hands are set to Max so that
// they don't pass for a real position or hand.
const PlayerData& PlayerBase::NoRow() {
  static const PlayerData none{
      .mainPosition = PlayerPosition::Max, .hand = PlayerHand::Max, .handPitch = PlayerPitcherHand::Max};
  return none;
}

// The two builders restore what differs between the kinds of card; the rest is copied here for
// both. Equipment is put on again by item id, so the copy has its own CardEquipment and its equip
// layer is computed anew.
Ptr<PlayerBase> PlayerBase::Clone() const {
  Ptr<PlayerBase> copy = isMyPlayer ? CloneMyPlayer() : CloneDesign();
  if (!copy) return nullptr;
  copy->training = training;
  copy->specialBonusStatus() = specialBonusStatus();
  copy->recharter.isRental = recharter.isRental;
  for (int slot = 0; slot < equipSlotCount(); ++slot) {
    if (!IsEmptySlot(slot)) copy->OnEquip(slot, GetEquip(slot)->itemID());
  }
  copy->pitchCount = pitchCount;
  copy->condition = condition;
  copy->stamina = stamina;
  copy->isLock = isLock;
  copy->skillUID = skillUID;
  copy->price = price;
  copy->ranking = ranking;
  copy->batterPosition = batterPosition;
  copy->batterIndex = batterIndex;
  copy->pitcherPosition = pitcherPosition;
  copy->pitcherIndex = pitcherIndex;
  copy->playStyle = playStyle;
  return copy;
}

// Enchant and rank go through their setters, which rebuild those layers from the tables, while the
// training, potential and transfer layers are copied as they stand.
Ptr<PlayerBase> PlayerBase::CloneDesign() const {
  Ptr<PlayerBase> copy = PlayerFactory::BuildNewCard(uniqueID, playerID());
  if (!copy) return nullptr;
  copy->SetEnchant(playerEnchant);
  copy->SetEnchantExp(playerEnchantMaxExp, enchantCurExp, enchantbonus);
  copy->SetPlayerRank(rank);
  copy->trainingStatus() = trainingStatus();
  copy->Set_Awakening(IsAwakening());
  // The getter may first store this card's price as its requirement. The copy can't do that for
  // itself yet, because Clone sets its price later.
  copy->Set_AwakeningRequiredEXP(Get_AwakeningRequiredEXP());
  copy->Set_AwakeningEXP(awakening.exp);
  // This empties the potential layer of the copy, so it must come before the layer is copied.
  copy->Set_PotentialGrade(potentialGrade());
  copy->potentialStatus() = potentialStatus();
  copy->statTransferStatus() = statTransferStatus();
  copy->isVaildStatTransfers = isVaildStatTransfers;
  return copy;
}

Ptr<PlayerBase> PlayerBase::CloneMyPlayer() const {
  Ptr<PlayerBase> copy = PlayerFactory::BuildNewCard_MyPlayer(uniqueID)->playerBase;
  // Both pointers get the same cloned row, so EditPlayerData changes it in place and this card's
  // row stays untouched.
  copy->playerData = copy->ownData_ = row().Clone();
  copy->CopyPitchIDs();
  copy->baseStatus() = baseStatus();
  copy->growStatus() = growStatus();
  copy->positionStat = positionStat;
  copy->addPositionStat = addPositionStat;
  return copy;
}

void PlayerBase::SetPlayerData(int playerID) { SetPlayerData(PlayerTBL::Keep(PlayerTBL::GetData(playerID))); }

void PlayerBase::SetPlayerData(Ptr<const PlayerData> data) {
  // A null row is ignored, and the card keeps the one it has.
  if (!data) return;
  playerData = std::move(data);
  ReadPositions();
  InitStatus();
}

// Unlike SetPlayerData, this accepts null, takes the fitness from the caller and leaves the stat
// layers as they are.
void PlayerBase::SetPlayerData_MyPlayer(Ptr<const PlayerData> data, const PositionValues& position) {
  playerData = std::move(data);
  SetPositionStat(position);
}

PlayerData& PlayerBase::EditPlayerData() {
  // After SetPlayerData, ownData_ may still hold an earlier row, so it only counts as the card's
  // own if playerData points to it too. A reference returned before such a switch no longer
  // changes the card.
  if (!ownData_ || ownData_.get() != playerData.get()) playerData = ownData_ = MakePtr<PlayerData>(row());
  return *ownData_;
}

// Needs a non-null playerData. If the position table has no row, the fitness values are reset to
// empty ones.
void PlayerBase::ReadPositions() {
  positionData = PlayerPositionTBL::Keep(PlayerPositionTBL::GetData(playerData->positionID));
  SetPositionStat(positionData ? positionData->position : PositionValues{});
}

bool PlayerBase::IsLeftThrowHand(bool bPitcher) const {
  // Relies on the left-handed pitching styles lying next to each other in the enum, from L_Over to
  // L_Under.
  if (bPitcher) return pitcherHand() >= PlayerPitcherHand::L_Over && pitcherHand() <= PlayerPitcherHand::L_Under;
  return batterHand() == PlayerHand::LTRH || batterHand() == PlayerHand::LTLH;
}

bool PlayerBase::isGoodCard() const {
  return overall() >= GameCommonTBL::GetData(GameCommonData::eGCOM_CARDDRAFT_OVERALL) &&
         price >= GameCommonTBL::GetData(GameCommonData::eGCOM_CARDDRAFT_MARKETPRICE);
}

bool PlayerBase::isNoTransfer() const { return IsAwakening() || PlayerDefineKindTBL::GetIsNoTransfer(cardKind()); }

std::string PlayerBase::playStyleName() const { return Manage::Utility::GetPlayStyle(playStyle); }

// Any one of the three motion names is enough, while IsPSpecialMotion looks at szMotion_P alone.
// Ids of 0 or less are not looked up.
bool PlayerBase::IsSpecialMotion(int partsID) const {
  const auto* parts = partsID > 0 ? PlayerPartsTBL::GetData(partsID) : nullptr;
  return parts && !(parts->szMotion_B_L.empty() && parts->szMotion_B_R.empty() && parts->szMotion_P.empty());
}

bool PlayerBase::IsPSpecialMotion(int partsID) const {
  const auto* parts = partsID > 0 ? PlayerPartsTBL::GetData(partsID) : nullptr;
  return parts && !parts->szMotion_P.empty();
}

// The sum can exceed 100: own fitness 100 and bonus 20 give 120.
int PlayerBase::GetPositionStat(PlayerPosition position) const {
  return AtOrEmpty(positionStat, position) + AtOrEmpty(addPositionStat, position);
}

void PlayerBase::SetPositionStat(const PositionValues& stat) {
  for (int index = 0; index < kPositionCount; ++index) SetPositionStat(index, stat[index]);
}

void PlayerBase::SetPositionStat(int index, int stat) { At(positionStat, index) = std::min(stat, kFullFitness); }

void PlayerBase::AddPositionStat(int index, int stat) { At(addPositionStat, index) = std::min(stat, kFullFitness); }

void PlayerBase::AddPositionStat(std::span<const int> stat) {
  // Goes through SetPositionStat, so the cap applies: 90 raised by 20 becomes 100. A shorter span
  // leaves the remaining positions alone.
  for (int index = 0; index < Count(stat); ++index) SetPositionStat(index, At(positionStat, index) + stat[index]);
}

// The strict rule: apart from DH, only the main position is free of a penalty, and only with a
// fitness of at least 1.
bool PlayerBase::IsPanaltyPosition(PlayerPosition position) const {
  return position != PlayerPosition::DH && (GetPositionStat(position) < 1 || position != mainPosition());
}

// The lenient rule looks at fitness with its bonus and not at the main position: 48 is penalized,
// 49 is not.
bool PlayerBase::IsPanaltyPositionEx(PlayerPosition position) const {
  constexpr int kLeastWithoutPenalty = 49;
  return position != PlayerPosition::DH && position != PlayerPosition::Max &&
         GetPositionStat(position) < kLeastWithoutPenalty;
}

// The index of the slot is the pitch type. An unknown id gives the number of slots, which is one
// past the last valid type.
PitchType PlayerBase::GetPitchType(int pitchID) const {
  const PitchSlots& slots = row().pitchStat;
  return static_cast<PitchType>(std::ranges::find(slots, pitchID, &PlayerPitchStat::pitchID) - slots.begin());
}

// The value is a snapshot: rate 0.5 with a stamina stat of 80 stores 40, and a later change of the
// stat doesn't update it.
void PlayerBase::SetStaminaRate(float rate) {
  stamina.rate = std::clamp(rate, 0.f, 1.f);
  stamina.value = stamina.rate * std::max(GetStat(PlayerAddStat::P_Stamina), 0);
}

void PlayerBase::SetStaminaValue(float value) {
  float full = std::max(GetStat(PlayerAddStat::P_Stamina), 0);
  stamina.value = std::clamp(value, 0.f, full);
  // A full value below 1 counts as fully rested, which also avoids dividing by zero. Otherwise 30
  // of 120 gives 0.25.
  stamina.rate = full < 1 ? 1 : stamina.value / full;
}

// Dividing by a floating-point number keeps the fraction: 750 becomes 0.75.
void PlayerBase::SetStaminaScaling(int thousandths) { SetStaminaRate(thousandths / 1000.0); }
