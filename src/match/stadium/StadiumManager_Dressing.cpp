#include "app/assets/ResourcePathConfig.h"
#include "app/frame/Config.h"
#include "app/tables/strings/LanguageSettingTBL.h"
#include "cards/equipment/TeamUniformTBL.h"
#include "cards/rosters/TeamInfo.h"
#include "engine/draw/MeshRenderer.h"
#include "league/tables/TeamGroupTBL.h"
#include "league/tables/TeamListTBL.h"
#include "match/core/DataManager.h"
#include "match/core/Instance.h"
#include "match/core/TeamManager.h"
#include "match/stadium/StadiumManager.h"

using namespace Match;

namespace {

/// The advertising boards: a part of each board's name in the stadium, and the picture on it.
constexpr std::pair<std::string_view, const char*> kCommercials[] = {
    {"commercial_01", "commercial_01"}, {"commercial_02", "commercial_02"}, {"_led_01", "commercial_01"},
    {"SLIDE_C_01", "slide_c_01"},       {"SLIDE_C_02", "slide_c_01"},       {"SLIDE_C_03", "slide_c_01"}};

Ptr<TeamInfo> TeamOf(Match::FieldType side) { return Instance::dataMgr->teamMgr->GetTeam(side); }

const TeamListData* ClubOf(Match::FieldType side) {
  return TeamOf(side) ? TeamListTBL::Find(TeamOf(side)->teamID) : nullptr;
}

}  // namespace

void StadiumManager::Dress(const Ref<Object>& part, const std::string& picture) {
  Ref<MeshRenderer> renderer = part ? part->Get<MeshRenderer>() : nullptr;
  Ptr<Material> material = renderer ? renderer->OwnMaterial() : nullptr;
  if (!material) return;
  if (Ptr<Texture> texture = LoadTexture(ResourcePathConfig::g_PathTextureStadium + picture)) {
    material->SetMainTexture(texture);
  }
}

void StadiumManager::SetFlags() {
  Ref<Object> away = stadium->FindChild("FLAG_AWAY_01"), home = stadium->FindChild("FLAG_HOME_01");
  if (isTool) {
    Dress(away, "Flag/FLG01002");
    Dress(home, "Flag/FLG10001");
    Dress(hashStadiumObject.Get("DUGOUT_HOME"), "Dugout/DUG01002");
    Dress(hashStadiumObject.Get("DUGOUT_AWAY"), "Dugout/DUG08002");
  } else if (Config::isQSL() || Config::isDHUZ()) {
    for (const Ref<Object>& flag : {away, home}) Dress(flag, "Flag/FLG99001");
  } else if (Config::isRJV()) {
    if (const TeamListData* club = ClubOf(Match::FieldType::Away)) Dress(away, "Flag/" + club->awayFlag());
    if (const TeamListData* club = ClubOf(Match::FieldType::Home)) Dress(home, "Flag/" + club->homeFlag());
  }
}

void StadiumManager::SetDugouts() {
  for (auto [side, part] :
       {std::pair(Match::FieldType::Away, "DUGOUT_AWAY"), {Match::FieldType::Home, "DUGOUT_HOME"}}) {
    const TeamUniformData* uniform = TeamOf(side) ? TeamUniformTBL::Find(TeamOf(side)->uniformID()) : nullptr;
    if (uniform) Dress(hashStadiumObject.Get(part), "Dugout/" + uniform->szDugOut);
  }
}

void StadiumManager::SetCommercials() {
  for (const auto& entry : kCommercials) {
    auto* board =
        FindIf(stadium->children(), [&](Object* part) { return part->name.find(entry.first) != std::string::npos; });
    if (board) Dress(*board, Format("Commercial/{0}", entry.second));
  }
}

void StadiumManager::SetDisplayBoard() {
  const TeamGroupData* club =
      TeamOf(Match::FieldType::Home) ? TeamGroupTBL::GetData(TeamOf(Match::FieldType::Home)->teamNo) : nullptr;
  const LanguageSettingTBLData* language = LanguageSettingTBL::GetData(GameSetting::Language);
  if (!club || !language) return;
  Dress(hashStadiumObject.Get(club->teamIcon64 + "_NN_display_01"),
        "Display/" + Format(language->stadiumImageName, club->teamIcon64));
}

void StadiumManager::SetPostSeasonDecoration() {
  Ref<Object> bunting = hashStadiumObject.Get("POST_OBJ_01");
  if (bunting && !Instance::dataMgr->isPostSeason) bunting->SetActive(false);
}
