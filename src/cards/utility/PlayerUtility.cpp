#include "cards/utility/PlayerUtility.h"

#include "app/helpers/Debug.h"
#include "app/text/TextUtility.h"
#include "cards/tables/ManageLevelupGivePointTBL.h"
#include "cards/tables/PlayerDefineKindTBL.h"
#include "cards/tables/PlayerDefinePitchColorTBL.h"
#include "cards/tables/PlayerDefinePitchTBL.h"
#include "cards/tables/PlayerDefinePositionColorTBL.h"
#include "cards/tables/PlayerDefinePositionIdTBL.h"
#include "cards/tables/PlayerTBL.h"

namespace Manage::Utility {
namespace {

template <class Data>
std::string TextOf(const Data* row, int Data::* stringID) {
  return row ? GetString(row->*stringID) : "";
}

const PlayerDefinePitch* FindPitch(int pitchId) {
  return pitchId > 0 ? PlayerDefinePitchTBL::GetData(pitchId) : nullptr;
}

std::string GradeOf(const GradeBand* band) { return band ? band->grade : ""; }

}  // namespace

std::string GetPlayerSubYear(int nYear) { return nYear < 1 ? "" : Format("'{0:D2}", nYear % 100); }

std::string GetPlayerNameText(int uID) {
  auto* player = PlayerTBL::GetData(uID);
  return player ? player->name() : "--";
}

std::string GetPlayerYearNameText(int uID) {
  auto* player = PlayerTBL::GetData(uID);
  return player ? GetPlayerYearNameText(*player) : "--";
}

std::string GetPlayerYearNameText(const PlayerData& player) {
  if (!player.name().empty()) return Format("{0} {1}", GetPlayerSubYear(player.year), player.name());
  Debug::LogErrorFormat("GetPlayerNameText Error : {0}, {1}", player.year, player.name());
  return "-";
}

PlayerPosition GetPlayerMainPosition(int uID) {
  auto* player = PlayerTBL::GetData(uID);
  return player ? player->mainPosition : PlayerPosition::Max;
}

std::string GetPositionName(PlayerPosition pos) {
  return TextOf(PlayerDefinePositionIdTBL::GetData(pos), &PlayerDefinePositionIdData::stringID);
}

std::string GetPositionNameENG(PlayerPosition pos) {
  if (pos == PlayerPosition::None) return {};
  return TextOf(PlayerDefinePositionIdTBL::GetData(pos), &PlayerDefinePositionIdData::commonStrID);
}

std::string GetPositionName(int uID) { return GetPositionName(GetPlayerMainPosition(uID)); }
std::string GetPositionNameENG(int uID) { return GetPositionNameENG(GetPlayerMainPosition(uID)); }

/// The last of the pitchers' slots.
constexpr int kCloserSlot = 10;

std::string GetLineupPositionPitcherName(int slotIndex) {
  constexpr int kCloser = 900028;
  if (slotIndex < 0 || slotIndex > kCloserSlot) return "--";
  return GetString(slotIndex == kCloserSlot ? kCloser : 900029 + slotIndex);
}

std::string GetAllStarPositionPitcherName(int slotIndex) {
  return slotIndex < 0 || slotIndex > kCloserSlot ? "--" : GetString(911820 + slotIndex);
}

std::string GetPlayStyle(PlayStyle playStyle) {
  return playStyle >= PlayStyle::RED && playStyle <= PlayStyle::YELLOW ? GetString(941013 + ToInt(playStyle)) : "";
}

std::string GetPitchTypeString(int pitchId) { return TextOf(FindPitch(pitchId), &PlayerDefinePitch::stringID); }
std::string GetPitchTypeEngString(int pitchId) { return TextOf(FindPitch(pitchId), &PlayerDefinePitch::commonStrID); }
std::string GetKindNameKor(int nKind) { return PlayerDefineKindTBL::GetKindNameKor(nKind); }
std::string GetKindNameEng(int nKind) { return PlayerDefineKindTBL::GetKindNameEng(nKind); }
std::string GetGradeRating(int value) { return GradeOf(PlayerDefinePitchColorTBL::GetData(value)); }
std::string GetPositionGrade(int value) { return GradeOf(PlayerDefinePositionColorTBL::GetData(value)); }

int GetLevelupGivePoint(int nPlayerKindValue, int nLevelValue) {
  auto* row = ManageLevelupGivePointTBL::GetData(nPlayerKindValue, nLevelValue);
  return row ? row->levelupGivePoint : 0;
}

int GetTotalLevelupGivePoint(int nPlayerKindValue, int nCurLevel, int nNextLevel) {
  int total = 0;
  for (int level = nCurLevel; level <= nNextLevel; ++level) total += GetLevelupGivePoint(nPlayerKindValue, level);
  return total;
}

}  // namespace Manage::Utility
