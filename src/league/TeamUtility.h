#pragma once

#include "league/UnitEnum.h"
#include "league/VersusTypes.h"

class Sprite;
class Texture;
struct StadiumData;
struct TeamGroupData;
struct TeamListData;

/// Clubs, stadiums and leagues; an unknown key gives null, 0, white or an empty text.
namespace Manage::Utility {

const TeamListData* GetTeamListData(int teamID);
uint8_t GetTeamNoFromTeamID(int teamID);
int GetTeamIDFromTeamNO(int teamNo);
/// The numbers 0 and 99 mean no team.
const TeamGroupData* GetTeamGroupData(int teamNo);
const StadiumData* GetStadiumData(int stadiumID);
std::string GetStadiumName(int stadiumID);
int GetStadiumIDFromTeamID(int teamID);

Color GetTeamColor(int teamGroupId);
Color GetTeamSubColor(int teamGroupId);
Color GetTeamSymbolColor(int teamGroupId);

/// `Korean` gives the name in the user's language, whichever that is. `English` gives the English name; its short form
/// is an abbreviation, such as "HAR".
std::string GetTeamName(int teamGroupId, UnitEnum::Language language, UnitEnum::Length length);
std::string GetTeamNameFromID(int teamID, UnitEnum::Language language, UnitEnum::Length length);
std::string GetDivisionString(int division);
std::string GetLeagueString(int league);

// An unknown team plays with a designated hitter.
bool IsWithDHFromTeamNO(int teamNo);
bool IsWithDHFromTeamID(int teamID);
/// Despite its name, returns the inning in which a match of that length starts, such as the seventh for three innings.
int GetInningCountByInningType(Versus::eInningType innType);

Ref<Sprite> SetNationIcon(const Ref<Sprite>& sprite, int nationID, bool isSmall);
Ref<Sprite> SetTeamSymbol(const Ref<Sprite>& sprite, int teamID);
Ref<Sprite> GetTeamSymbolAtlas_64(const Ref<Sprite>& sprite);
Ptr<Texture> GetTeamEmblemTexture(std::string_view rescName);

}  // namespace Manage::Utility
