/*
 * Turns team ids, team numbers and stadium ids into the names, colours and pictures that screens
 * show, by reading the league's tables. A team id leads to a `TeamListData` row, whose `teamNo`
 * leads to the `TeamGroupData` row with the names, the colour ids and the rule on designated
 * hitters. A failed first step gives the number 0, which has no group either, so the fallback of
 * the second step covers both. No state is kept here.
 */
#include "league/TeamUtility.h"

#include "app/assets/AssetLoader.h"
#include "app/text/TextUtility.h"
#include "engine/draw/Texture.h"
#include "league/tables/StadiumTBL.h"
#include "league/tables/TeamColorTBL.h"
#include "league/tables/TeamCreateNationTBL.h"
#include "league/tables/TeamGroupTBL.h"
#include "league/tables/TeamListTBL.h"
#include "ui/look/AppAtlas.h"
#include "ui/screens/UIUtil.h"

namespace Manage::Utility {
namespace {

using UnitEnum::Language;
using UnitEnum::Length;

// The member pointer picks which of the club's three colour ids to look up, so the getters share
// one fallback. White stands for an unknown club, a colour id of 0 and an id that is not in the
// table.
Color ColorOf(int teamNo, int TeamGroupData::* colorID) {
  auto* group = GetTeamGroupData(teamNo);
  auto* row = group ? TeamColorTBL::GetData(group->*colorID) : nullptr;
  return row ? row->color : Color::White();
}

}  // namespace

const TeamListData* GetTeamListData(int teamID) { return TeamListTBL::GetData(teamID); }

// The narrowing to a byte keeps its value up to 255; group lookups accept 1 to 97.
uint8_t GetTeamNoFromTeamID(int teamID) {
  auto* team = GetTeamListData(teamID);
  return team ? static_cast<uint8_t>(team->teamNo) : 0;
}

int GetTeamIDFromTeamNO(int teamNo) {
  auto* team = TeamListTBL::GetDataFromTeamNO(teamNo);
  return team ? team->teamID : 0;
}

// `TeamGroupTBL::GetData` turns down numbers outside 1 to 97 before it searches, which covers both
// 0 and 99.
const TeamGroupData* GetTeamGroupData(int teamNo) { return TeamGroupTBL::GetData(teamNo); }

const StadiumData* GetStadiumData(int stadiumID) { return StadiumTBL::GetData(stadiumID); }

std::string GetStadiumName(int stadiumID) {
  auto* stadium = GetStadiumData(stadiumID);
  return stadium ? Text(stadium->name).str() : "";
}

int GetStadiumIDFromTeamID(int teamID) {
  auto* team = GetTeamListData(teamID);
  return team ? team->teamGround : 0;
}

Color GetTeamColor(int teamGroupId) { return ColorOf(teamGroupId, &TeamGroupData::teamMainColorId); }
Color GetTeamSubColor(int teamGroupId) { return ColorOf(teamGroupId, &TeamGroupData::teamSubColorId); }
Color GetTeamSymbolColor(int teamGroupId) { return ColorOf(teamGroupId, &TeamGroupData::teamSymbolColorId); }

std::string GetTeamName(int teamGroupId, Language language, Length length) {
  auto* group = GetTeamGroupData(teamGroupId);
  bool isShort = length == Length::Short;
  if (!group || (!isShort && length != Length::Full)) return {};
  if (language == Language::English) return GetString(isShort ? group->commonNameShortNo : group->commonNameFullNo);
  if (language == Language::Korean) return GetString(isShort ? group->teamNameShortNo : group->teamNameFullNo);
  return {};
}

std::string GetTeamNameFromID(int teamID, Language language, Length length) {
  return GetTeamName(GetTeamNoFromTeamID(teamID), language, length);
}

// The ids follow those of the league names: division 1 is text 900404 and division 3 is 900406.
std::string GetDivisionString(int division) {
  return division >= 1 && division <= 3 ? GetString(900403 + division) : "";
}

// Any number other than 1 gives the second league's name, 0 included, so there is no empty result
// here.
std::string GetLeagueString(int league) {
  constexpr StringId kSunrise{900402}, kSunset{900403};
  return GetString(league == 1 ? kSunrise : kSunset);
}

bool IsWithDHFromTeamNO(int teamNo) {
  auto* group = GetTeamGroupData(teamNo);
  return !group || group->teamIsWithDH;
}

bool IsWithDHFromTeamID(int teamID) { return IsWithDHFromTeamNO(GetTeamNoFromTeamID(teamID)); }

// A short match is played as the end of a nine-inning one: three innings are the 7th, 8th and 9th,
// and a single one is the 9th.
int GetInningCountByInningType(Versus::eInningType innType) {
  return innType == Versus::eInningType::Inning1 ? 9 : innType == Versus::eInningType::Inning3 ? 7 : 1;
}

// `Find` is used instead of `GetTeamNationData`, which would log an error for an unknown nation.
Ref<Sprite> SetNationIcon(const Ref<Sprite>& sprite, int nationID, bool isSmall) {
  auto* nation = nationID > 0 ? TeamCreateNationTBL::Find(nationID) : nullptr;
  return UIUtil::SetSprite(sprite, !nation ? "-" : isSmall ? nation->iconSmallName() : nation->iconName);
}

Ref<Sprite> SetTeamSymbol(const Ref<Sprite>& sprite, int teamID) {
  auto* team = GetTeamListData(teamID);
  std::string symbol = team ? team->teamSymbol : "-";
  // The atlas has to be requested before the sprite is named. An unknown team's "-" is not empty,
  // so it gets the atlas too.
  if (!symbol.empty()) AppAtlas::Utility::GetTeamSymbolAtlas(sprite);
  return UIUtil::SetSprite(sprite, symbol);
}

Ref<Sprite> GetTeamSymbolAtlas_64(const Ref<Sprite>& sprite) {
  return AppAtlas::Utility::GetTeamSymbolAtlas_64(sprite);
}

Ptr<Texture> GetTeamEmblemTexture(std::string_view rescName) {
  return rescName.empty() ? nullptr : AssetLoader::LoadAsset<Texture>("Texture/Emblem", rescName);
}

}  // namespace Manage::Utility
