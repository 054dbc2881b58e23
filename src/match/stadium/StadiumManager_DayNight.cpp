#include "engine/draw/DirectionalLight.h"
#include "engine/draw/MeshRenderer.h"
#include "match/core/DataManager.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/stadium/StadiumManager.h"
#include "match/stadium/tables/ShaderTBL.h"
#include "match/stadium/tables/StadiumConfigTBL.h"

using namespace Match;

namespace {

/// A dome always looks as other parks do in this inning.
constexpr int kDomeInning = 7;
/// How far the light has gone from day (0) to night (1) when the floodlights begin to show.
constexpr float kFloodlightsOn = 0.3f;

}  // namespace

void StadiumManager::SetInningDayNight(int nInning) {
  if (!stadiumData) return;
  if (stadiumData->isDome) nInning = kDomeInning;
  if (isLowQuality()) return SetDayNight(0);
  const StadiumInningBlendingData* blending = StadiumConfigTBL::GetBlendingData(nInning);
  if (!blending) return;
  ActiveLensFlare(nInning);
  SetDayNightState(currDayNightState(), true);
  bool isInningTop = !Instance::gameMgr || Instance::gameMgr->gameInfo.inningType() == InningType::Top;
  SetDayNight(isInningTop ? blending->inningTop : blending->inningBot);
}

StadiumDayNightState StadiumManager::currDayNightState() const {
  const StadiumConfigData* config = StadiumConfigTBL::GetData();
  bool isNight = config && Instance::gameMgr && Instance::gameMgr->gameInfo.inning() >= config->transInningNo;
  return isNight ? StadiumDayNightState::Night : StadiumDayNightState::Day;
}

void StadiumManager::ActiveLensFlare(int nInning) {
  bool isNight = nInning >= stadiumData->lensFlareData.changeInning;
  bool isRelay = Instance::gameMgr && Instance::gameMgr->isRelay();
  if (lensDay) lensDay->SetActive(!isNight && !isRelay);
  if (lensNight) lensNight->SetActive(isNight);
}

void StadiumManager::SetDayNightState(StadiumDayNightState eState, bool isFix) {
  if (!stadiumData) return;
  daynightType = stadiumData->isDome ? StadiumDayNightState::Night
                 : isLowQuality()    ? StadiumDayNightState::Day
                                     : eState;
  SetSkybox();
  if (!isFix || isLowQuality()) SetDayNight(0);
}

void StadiumManager::SetSkybox() {
  if (Ref<MeshRenderer> sky = skybox ? skybox->Get<MeshRenderer>() : nullptr)
    sky->materials = listSkyBoxMtrl[isNightState()];
}

void StadiumManager::SetDayNight(float fBlend) {
  if (!stadiumData) return;
  currBlendValue = isLowQuality() ? 0 : fBlend;
  for (const auto& [name, part] : hashStadiumObject) {
    if (part) BlendPart(name, *part);
  }
  if (!stadiumData->isDome) SetLightBlend(currBlendValue);
}

void StadiumManager::BlendPart(const std::string& name, Object& part) {
  Ref<MeshRenderer> renderer = part.Get<MeshRenderer>();
  if (!renderer) return;
  if (name == "LIGHT_RAY") renderer->SetEnabled(currBlendValue > 0.5f || isNightState());
  bool isSky = name == kSkyPart;
  float blend = isSky ? currBlendValue : calcBlendValue();
  for (int slot = 0; slot < Count(renderer->materials); ++slot) {
    Ptr<Material> material = renderer->OwnMaterial(slot);
    if (!material) continue;
    const ShaderData* shader = ShaderTBL::Find(material->shader);
    if (isSky || (shader && shader->useBlendColor)) material->SetFloat("_Blend", blend);
    const BlendColor* tint =
        FindIf(listBlendColor, [&](const BlendColor& one) { return one.szGo == name && one.szMtrl == material->name; });
    if (!tint) continue;
    material->SetColor(isNightState() ? Lerp(tint->sunset, tint->night, currBlendValue)
                                      : Lerp(tint->day, tint->sunset, currBlendValue));
  }
}

void StadiumManager::SetLightBlend(float blend) {
  if (!directionLight || !lightConfigData) return;
  const auto& from = isNightState() ? lightConfigData->sunsetData : lightConfigData->dayData;
  const auto& to = isNightState() ? lightConfigData->nightData : lightConfigData->sunsetData;
  if (!from || !to) return;
  DirectionalLight& light = *directionLight;
  light.skyColor = Lerp(from->skyColorData, to->skyColorData, blend);
  light.equatorColor = Lerp(from->equatorColorData, to->equatorColorData, blend);
  light.groundColor = Lerp(from->groundColorData, to->groundColorData, blend);
  light.color = Lerp(from->lightColorData, to->lightColorData, blend);
  light.intensity = Lerp(from->lightIntensity, to->lightIntensity, blend);
  light.shadowStrength = Lerp(from->shadowStrength, to->shadowStrength, blend);
  // The floodlights come on before the sun has gone.
  light.floodlights = std::sqrt(std::max((blend + isNightState()) / 2 - kFloodlightsOn, 0.f) / (1 - kFloodlightsOn));
  light.object().SetAngles(Lerp(from->vecLightRotation, to->vecLightRotation, blend));
}

int StadiumManager::FindBlendColorIndex(std::string_view szGo, std::string_view szMtrl) const {
  const BlendColor* found = FindIf(listBlendColor, [&](const BlendColor& one) {
    return szMtrl.find(one.szMtrl) != szMtrl.npos && szGo.find(one.szGo) != szGo.npos;
  });
  return found ? found - listBlendColor.data() : -1;
}
