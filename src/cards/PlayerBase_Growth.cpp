/*
 * Turns a card's growth into stat layers: enchant, rank, training, awakening, potential and
 * transferred stats. Setters store the new state and then write the matching layer, using gains
 * from the Manage tables. Training differs, as its caller changes the data and then calls
 * RefreshTrainingStatus. Potential and transfers need Set_Awakening(true) first, because it
 * creates their entries, and HasGrowthEntry guards access to a single one.
 */
#include "app/helpers/Debug.h"
#include "cards/PlayerBase.h"
#include "cards/growth/ManageAwakeStatTBL.h"
#include "cards/growth/ManageEnchantStatUpTBL.h"
#include "cards/growth/ManagePotentialStatTBL.h"
#include "cards/growth/ManageRankUpStatUpTBL.h"
#include "cards/growth/ManageTrainingFunctionTBL.h"
#include "cards/growth/ManageTrainingStepTBL.h"

void PlayerBase::SetEnchant(uint8_t enchant) {
  // Setting the same level again does nothing, so the layer is rebuilt only on a real change.
  if (std::exchange(playerEnchant, enchant) != enchant) RefreshEnchantStat(enchant);
}

void PlayerBase::SetEnchantExp(int64_t maxExp, int64_t curExp, int bonus) {
  playerEnchantMaxExp = maxExp;
  enchantCurExp = curExp;
  enchantbonus = bonus;
}

// Each table row holds the gain of one level, so enchant 3 adds up rows 1, 2 and 3. The reset
// keeps earlier gains from counting twice, and the sum ends at the first level without a row.
void PlayerBase::RefreshEnchantStat(uint8_t enchant) {
  enchantStatus().Reset();
  for (int level = 1; level <= enchant; ++level) {
    const auto* gain = ManageEnchantStatUpTBL::GetData(cardKind(), level);
    if (!gain) break;
    enchantStatus().Add(gain->statEnchantBatter, gain->statEnchantPitcher, gain->statEnchatPitch);
  }
}

void PlayerBase::SetPlayerRank(uint8_t value) {
  if (std::exchange(rank, value) != value) RefreshPlayerRankStat(value);
}

// Sums the levels as for enchant, but the gains don't depend on the kind of card.
void PlayerBase::RefreshPlayerRankStat(uint8_t value) {
  rankStatus().Reset();
  for (int level = 1; level <= value; ++level) {
    const auto* gain = ManageRankUpStatUpTBL::GetData(level);
    if (!gain) break;
    rankStatus().Add(gain->statRankupBatter, gain->statRankupPitcher, gain->statRankupPitch);
  }
}

TrainingPhase PlayerBase::GetPhase_UpperLimit() const {
  return ManageTrainingStepTBL::GetEnableMaxPhaseByEnchant(playerEnchant);
}

// With phases up to 4 open and grades in 1 and 3, this returns 2.
TrainingPhase PlayerBase::GetPhase_TrainingPossible() const {
  for (int phase = 1, last = ToInt(GetPhase_UpperLimit()); phase <= last; ++phase) {
    if (training.GetGrade(TrainingPhase{phase}) == TrainingGrade::None) return TrainingPhase{phase};
  }
  return TrainingPhase::Max;
}

// Takes the first graded entry, which is the lowest phase only as long as training.dic runs in
// ascending order. GetPhase_TrainingBest relies on the same order when it takes the last one.
TrainingPhase PlayerBase::GetPhase_LowComplete() const {
  const auto* lowest =
      FindIf(training.dic, [](const auto& entry) { return entry.second.grade != TrainingGrade::None; });
  return lowest ? lowest->first : TrainingPhase::None;
}

TrainingPhase PlayerBase::GetPhase_TrainingBest() const {
  TrainingPhase best = TrainingPhase::None;
  for (const auto& [phase, data] : training.dic) {
    if (data.grade != TrainingGrade::None) best = phase;
  }
  return best;
}

int PlayerBase::GetCount_Training() const {
  return std::ranges::count_if(training.dic,
                               [](const auto& entry) { return entry.second.grade != TrainingGrade::None; });
}

// None and Max both count as not complete; only the grades between them do.
bool PlayerBase::IsTrainingComplete(TrainingPhase phase) const {
  TrainingGrade grade = training.GetGrade(phase);
  return grade > TrainingGrade::None && grade < TrainingGrade::Max;
}

// The step table gives the enchant level needed for the role and phase. A phase without a row, or
// one already completed, can't be trained.
bool PlayerBase::IsTrainingPossible(TrainingPhase phase) const {
  const auto* step = phase > TrainingPhase::None ? ManageTrainingStepTBL::Find(isPitcher(), phase) : nullptr;
  return step && playerEnchant >= step->enchant && !IsTrainingComplete(phase);
}

// Sums each stat over all phases and overwrites the layer, so repeated calls don't pile up: gains
// of 3 and 5 give 8 every time.
void PlayerBase::RefreshTrainingStatus() {
  for (int stat = 0; stat < kStatCount; ++stat) {
    int sum = 0;
    for (const auto& [phase, data] : training.dic) sum += data.addStats[stat];
    trainingStatus().Set(PlayerAddStat{stat}, sum);
  }
  SetTraningBounsStatus();
}

void PlayerBase::SetTraningBounsStatus() {
  const auto* bonus = ManageTrainingFunctionTBL::GetBonus(cardKind(), training);
  // Without a matching bonus, or with a negative one, this writes 0 and so removes an earlier
  // bonus.
  specialBonusStatus().Set(bonus ? std::max(bonus->addValue, 0) : 0);
}

// Awakening builds one potential and one transfer entry for each stat, in enum order, so that a
// stat's number is its index. Calling this with true again discards the recorded steps and
// transfers.
void PlayerBase::Set_Awakening(bool value) {
  awakening.isAwakening = value;
  if (!value) return;
  uint8_t role = isPitcher() ? AwakeStatData::kPitcher : AwakeStatData::kBatter;
  potentialStats.clear();
  statsTransfers.clear();
  potentialStats.reserve(kStatCount);
  for (int index = 0; index < kStatCount; ++index) {
    PlayerAddStat stat{index};
    awakeningStatus().Set(stat, ManageAwakeStatTBL::GetAddStat(role, stat));
    potentialStats.emplace_back(stat);
    statsTransfers.push_back({stat});
  }
}

// Const callers can store the value because awakening is mutable. While the price is 0 too, the
// next call tries again.
int64_t PlayerBase::Get_AwakeningRequiredEXP() const {
  if (awakening.requiredEXP == 0) awakening.requiredEXP = price;
  return awakening.requiredEXP;
}

// Cuts to four decimals instead of rounding: 2 of 3 gives 6666 ten-thousandths, so 0.6666. The
// 128-bit product can't overflow, and a requirement of 0 returns early to avoid a division by
// zero.
float PlayerBase::Get_AwakeningExpRate() const {
  int64_t required = Get_AwakeningRequiredEXP();
  if (required == 0) return 0;
  // Calculate in whole numbers, because a rounding error could lower the last of the four decimal places.
  auto tenThousandths = static_cast<__int128>(awakening.exp) * 10000 / required;
  return std::min(static_cast<double>(tenThousandths) / 10000, 100.0);
}

// Empties the potential layer without refilling it; Set_PotentialGrown then writes it stat by
// stat.
void PlayerBase::Set_PotentialGrade(PotentialGrade grade) {
  potentialStatus().Reset();
  awakening.Set_Grade(grade);
}

bool PlayerBase::HasGrowthEntry(PlayerAddStat addStat, size_t entryCount) const {
  if (!IsAwakening()) {
    Debug::LogWarning("This player wasn't awakening.");
    return false;
  }
  // The cast turns a negative stat into a huge number, so one comparison rejects both ends.
  if (static_cast<size_t>(addStat) < entryCount) return true;
  Debug::LogErrorFormat("IndexOutOfRange AddStat: {0} / Index : {1}", addStat, ToInt(addStat));
  return false;
}

// The pointer goes into a vector that Set_Awakening(true) rebuilds, so don't keep it across that
// call.
PotentialAddStat* PlayerBase::Get_PotentialAddStat(PlayerAddStat addStat) {
  return HasGrowthEntry(addStat, potentialStats.size()) ? &At(potentialStats, addStat) : nullptr;
}

void PlayerBase::Set_PotentialOpen(PlayerAddStat addStat, uint8_t step) {
  if (auto* entry = Get_PotentialAddStat(addStat)) entry->SetOpen(step);
}

void PlayerBase::Set_PotentialGrown(PlayerAddStat addStat, uint8_t step) {
  auto* entry = Get_PotentialAddStat(addStat);
  if (!entry) return;
  entry->SetGrown(step);
  // Must follow SetGrown, because the value is looked up by the new sum of grown steps.
  potentialStatus().Set(addStat, Get_PotentialAddStatValue(addStat));
}

// The table row holds the total for all steps so far, so the result replaces the stat's old value
// and isn't added to it.
int PlayerBase::Get_PotentialAddStatValue(PlayerAddStat addStat) const {
  if (!HasGrowthEntry(addStat, potentialStats.size())) return 0;
  const auto* step = ManagePotentialStatTBL::GetData(At(potentialStats, addStat).grownSum());
  return step ? step->totalAddStats : 0;
}

int PlayerBase::Get_PotentialGrownUpCountAll() const {
  int count = 0;
  for (const auto& entry : potentialStats) count += entry.grownSum();
  return count;
}

int PlayerBase::Get_PotentialGrowUpOpenCount() const {
  int count = 0;
  for (const auto& entry : potentialStats) count += entry.openSum();
  return count;
}

StatsTransfer* PlayerBase::Get_StatsTransfer(PlayerAddStat addStat) {
  return HasGrowthEntry(addStat, statsTransfers.size()) ? &At(statsTransfers, addStat) : nullptr;
}

int PlayerBase::Get_StatsTransfer_Int(PlayerAddStat addStat) const {
  return HasGrowthEntry(addStat, statsTransfers.size()) ? At(statsTransfers, addStat).transferStatsSum : 0;
}

void PlayerBase::SetTransferStats(PlayerAddStat addStat, uint8_t statsValue) {
  auto* entry = Get_StatsTransfer(addStat);
  if (!entry) return;
  // A transfer of 0 doesn't mark the card as having transferred stats.
  if (statsValue != 0) isVaildStatTransfers = true;
  entry->SetStatsSum(statsValue);
  // Writes the running total: transfers of 2 and then 3 leave 5 in the layer.
  statTransferStatus().Set(addStat, entry->transferStatsSum);
}
