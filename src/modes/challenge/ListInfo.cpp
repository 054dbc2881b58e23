#include "modes/challenge/ListInfo.h"

#include "app/text/TextUtility.h"
#include "league/TeamUtility.h"
#include "modes/challenge/ChallengeManager.h"
#include "modes/challenge/ChallengeTexts.h"
#include "modes/challenge/tables/ChallengeAITeamSettingTBL.h"
#include "modes/challenge/tables/ChallengeTeamTables.h"

using namespace Manage::Utility;

namespace Challenge {

int ListInfo::aiType() const {
  return rankType + 1 + (actionType == ActionType::Action ? ChallengeKey::kActionTypes : 0);
}

const ChallengeAITeamSettingData* ListInfo::data() const {
  if (!isUser) return nullptr;
  return ChallengeAITeamSettingTBL::GetData(ChallengeManager::Inst().teamSettingSeason, {aiType(), rank});
}

const std::vector<ItemUnit>& ListInfo::lstReward() const {
  const auto* row = data();
  return row ? row->lstReward : _lstReward;
}

PlayChoice ListInfo::_playType() const {
  const auto* row = data();
  return row ? row->playType : PlayChoice(ToInt(actionType));
}

int ListInfo::sortOrder() const {
  const auto* row = data();
  return row ? row->aiTeamOrder : _sortOrder;
}

std::string ListInfo::GetRankString() const {
  if (const auto* row = data()) return row->GetRankString();
  const auto* difficulty = ChallengeSettingDifficultTBL::GetData(teamUID);
  return Text(!difficulty ? kEvent : isUser ? difficulty->teamNameStringID : difficulty->eventTeamStringID).str();
}

std::string ListInfo::GetTeamName() const {
  return isUser ? AsTyped(teamName) : GetTeamNameFromID(teamUID, UnitEnum::Language::Korean, UnitEnum::Length::Full);
}

int ListInfo::teamID() const { return isUser ? GetTeamIDFromTeamNO(uint8_t(teamUID)) : teamUID; }

}  // namespace Challenge

namespace Manage::Utility {

int CompareChallengeList(const Challenge::ListInfo& left, const Challenge::ListInfo& right) {
  auto keys = [](const Challenge::ListInfo& entry) {
    return std::tuple(!entry.isPossibleReward(), entry.challengeSeason, !entry.isPossiblePlay(), entry.sortOrder());
  };
  return Compare(keys(left), keys(right));
}

int CompareChallengeRank(const Challenge::ListInfo& left, const Challenge::ListInfo& right) {
  return Compare(std::pair(left.rankType, left.rank), std::pair(right.rankType, right.rank));
}

}  // namespace Manage::Utility
