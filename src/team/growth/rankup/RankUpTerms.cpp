#include "team/growth/rankup/RankUpTerms.h"

#include "app/tables/constants/GameCommonTBL.h"
#include "cards/PlayerBase.h"
#include "cards/staff/StaffBase.h"

bool RankUpTerms::IsAtMaxRank(const PlayerBase& card) {
  return card.rank >= GameCommonTBL::GetData(GameCommonData::DEFAULT_PLAYER_RANK_MAX);
}

std::optional<RankUpTerms> RankUpTerms::Of(const PlayerBase& target) {
  const ManageRankUpStepData* step = ManageRankUpStepTBL::GetDataByRank(target.rank + 1);
  if (!step) return {};
  Bit32Flag base;
  base.Active(ToInt(StatusCategory::Base));
  return RankUpTerms{*step, target.uniqueID, target.GetOverall(base), target.isPitcher()};
}

bool RankUpTerms::Accepts(const PlayerBase& material) const {
  return material.uniqueID != targetID && material.playerEnchant >= step.matEnchantMin &&
         material.overall() >= lowestOverall();
}

bool RankUpTerms::Accepts(const StaffBase& staff) const {
  using enum Staff::Position;
  bool fits = staff.staffPosition() == Manager || staff.staffPosition() == (isPitcher ? Pitcher : Batter);
  return fits && staff.grade() >= step.matStaffRankMin;
}

int RankUpTerms::BonusOfOverall(int overall) const {
  return ManageRankUpBonusTBL::GetRankUpBonusSuccessRate(RankupBonusType::PlayerOverall, overall - lowestOverall());
}

int RankUpTerms::BonusOfStaff(int grade) const {
  return ManageRankUpBonusTBL::GetRankUpBonusSuccessRate(RankupBonusType::StaffRank, grade - step.matStaffRankMin);
}
