#include "user/guide/GuideUtility.h"

#include "app/assets/AssetLoader.h"
#include "app/tables/strings/StringGuideTBL.h"
#include "app/text/TextUtility.h"
#include "engine/draw/Texture.h"
#include "league/tables/TeamGroupTBL.h"
#include "user/UserBase.h"
#include "user/guide/GuideManagerTBL.h"

namespace Guide::App::Utility {

bool IsActiveGuide(int UID) {
  const StringGuideData* page = StringGuideTBL::Find(UID);
  return page && page->isActive;
}

bool IsActiveGuideByScene(int mainScene, int subScene) { return StringGuideTBL::GetActiveByScene(mainScene, subScene); }
bool IsActiveGuideByScene(int mainScene) { return StringGuideTBL::GetActiveByScene(mainScene); }

std::string GetStringGuide(int UID) {
  const StringGuideData* page = StringGuideTBL::Find(UID);
  if (!page) return {};
  const std::string& text = At(page->szDesc, GameSetting::Language);
  return text.empty() ? Format("{0:000}", UID) : text;
}

Ptr<Texture> GetGuideTexture() {
  const GuideManagerData* guide = GuideManagerTBL::GetData(UserBase::Inst().TeamNo());
  return guide ? AssetLoader::LoadAsset<Texture>(Format("Texture/Manager/{0}", guide->guideIMG)) : nullptr;
}

std::string GetGuideName() {
  const GuideManagerData* guide = GuideManagerTBL::GetData(UserBase::Inst().TeamNo());
  return guide ? Manage::Utility::GetString(guide->guideName) : "";
}

std::string GetTeamName() {
  const TeamGroupData* club = TeamGroupTBL::GetData(UserBase::Inst().TeamNo());
  return club ? Manage::Utility::GetString(club->teamNameFullNo) : "";
}

}  // namespace Guide::App::Utility
