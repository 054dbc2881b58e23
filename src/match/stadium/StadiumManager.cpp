/*
 * Builds the ballpark for a match or for the tool and dresses it for the chosen quality.
 * LoadStadium leads: LoadModel sets stadiumData and creates the model, on which the later steps
 * rely; then come the light or the sky, the lens flares and the materials from the option table,
 * followed by decorations that depend on the play module. SetStadiumView indexes the model's parts
 * by name before SetMaterials looks them up.
 */
#include "match/stadium/StadiumManager.h"

#include "app/assets/AssetLoader.h"
#include "app/assets/ResourcePathConfig.h"
#include "app/frame/Config.h"
#include "engine/draw/DirectionalLight.h"
#include "engine/draw/MeshRenderer.h"
#include "engine/draw/Missing.h"
#include "engine/draw/Texture.h"
#include "engine/scene/World.h"
#include "match/core/DataManager.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/RescLoader.h"
#include "match/stadium/tables/ShaderTBL.h"
#include "match/stadium/tables/StadiumConfigTBL.h"
#include "match/stadium/tables/StadiumOptionTBL.h"

using namespace Match;

namespace {

constexpr int kSkyLayers = 3;

Ref<Object> StadiumParent() { return World::Inst().Find("[Stadium]"); }

bool IsModule(PlayModuleType type) { return Instance::dataMgr && Instance::dataMgr->moduleType == type; }

bool IsHomerunContest() { return IsModule(PlayModuleType::HomerunDerby) || IsModule(PlayModuleType::HomerunMode); }

// Without a config table, the defaults of StadiumConfigData apply. If none of the three checks
// holds, the caller gets its own ID back.
int DefaultStadiumID(int otherwise) {
  StadiumConfigData config = StadiumConfigTBL::GetData() ? *StadiumConfigTBL::GetData() : StadiumConfigData();
  if (Config::isQSL()) return config.defaultStadiumID_QSL;
  if (Config::isRJV()) return config.defaultStadiumID_RJV;
  return Config::isDHUZ() ? config.defaultStadiumID_DHUZ : otherwise;
}

}  // namespace

template <class T>
auto StadiumManager::Load(std::string_view path) {
  // Cuts at the second slash: Stadium/x/Prefab/targets becomes Stadium/x and Prefab/targets. A
  // path with fewer slashes goes to the loader whole.
  size_t split = path.find('/', path.find('/') + 1);
  auto asset = split == path.npos ? AssetLoader::LoadAsset<T>(path)
                                  : AssetLoader::LoadAsset<T>(path.substr(0, split), path.substr(split + 1));
  if (!asset) WarnMissing("stadium's asset", path);
  return asset;
}

Ptr<Texture> StadiumManager::LoadTexture(std::string_view path) { return Load<Texture>(path); }

void StadiumManager::Initialize(bool bTool) {
  isTool = bTool;
  Ref<Object> light = World::Inst().Find("Directional Light");
  directionLight = light ? light->Get<DirectionalLight>() : nullptr;
  if (isTool) return LoadStadium();
  // The job holds this, so the manager must still exist when RescLoader runs it.
  RescLoader::ADD(RescType::Stadium, [this] {
    LoadStadium();
    return true;
  });
}

void StadiumManager::Destory() {
  for (const Ref<Object>& object : {stadium, lensDay, lensNight}) Destroy(object);
  hashStadiumObject.Clear();
  listSkyBoxMtrl = {};
  listBlendColor.clear();
}

std::string StadiumManager::GetStadiumName() const {
  return stadiumData ? Replace(stadiumData->resource, "stadium_", "") : "";
}

void StadiumManager::LoadStadium() {
  int id = isTool ? devStadiumID : Instance::dataMgr->setInfo.stadiumID;
  if (!LoadModel(id, !Instance::dataMgr || IsHomerunContest())) {
    Log::Warning("Not Found Stadium stadium ID ({0}) or Not use Stadium!, Begin Defaualt Stadium!!", id);
    // The second try accepts unused stadiums too, so even the same ID can succeed now.
    if (!LoadModel(DefaultStadiumID(id), true)) return;
  }
  const StadiumLightConfigData* light = StadiumLightTBL::GetData(stadiumData->uID);
  lightConfigData = light ? std::optional(*light) : std::nullopt;
  if (stadiumData->isDome) {
    SetDayNightState(StadiumDayNightState::Night, false);
    SetLightBlend(1);
  } else {
    LoadSkyResources();
  }
  LoadLensFlares();

  // The order of the conditions matters: for HomerunMode outside the tool, SetStadiumView isn't
  // even called, so the option table's materials are not applied. If it fails, the flags,
  // commercials and display board are left out as well.
  if ((isTool || !IsModule(PlayModuleType::HomerunMode)) && SetStadiumView()) {
    SetFlags();
    SetCommercials();
    if (!isTool) SetDisplayBoard();
  }
  if (!isTool && !IsHomerunContest()) SetPostSeasonDecoration();
  if (!isTool && IsModule(PlayModuleType::HomerunMode))
    Instantiate(Load<Object>(Format("Stadium/{0}/Prefab/targets", GetStadiumName())), stadium);
  // Comes last, so that a prefab saved inactive appears only when it is fully dressed.
  stadium->SetActive(true);
}

bool StadiumManager::LoadModel(int stadiumID, bool evenIfUnused) {
  // Set before the checks, because GetStadiumName reads it for the path below; after a failure it
  // therefore describes the rejected stadium or nothing.
  stadiumData = StadiumTBL::Keep(StadiumTBL::GetData(stadiumID));
  if (!stadiumData || !(stadiumData->isUsed || evenIfUnused)) return false;
  stadium = Instantiate(Load<Object>(Format("Stadium/{0}/Prefab/{1}", GetStadiumName(), stadiumData->resource)),
                        StadiumParent());
  return static_cast<bool>(stadium);
}

void StadiumManager::LoadSkyResources() {
  listSkyBoxMtrl = {};
  std::string low = isLowQuality() ? "_l" : "";
  std::string folder = Format(ResourcePathConfig::g_PathStadium, GetStadiumName(), "SKYBOX");
  // Each stage holds two neighbouring times: stage 0 takes pictures 1 and 2, stage 1 takes 2 and
  // 3. Low quality has one stage with picture 1 alone.
  for (int stage = 0; stage < (isLowQuality() ? 1 : 2); ++stage) {
    for (int layer = 0; layer < kSkyLayers; ++layer) {
      auto picture = [&](int time) {
        return LoadTexture(Format("{0}{1}_sunny{2}_{3}{4}", folder, stadiumData->szInitial, time + 1, layer + 1, low));
      };
      auto source = Load<Material>(
          Format("{0}SKYBOX/SkyBox{1}_{2}{3}", ResourcePathConfig::g_PathStadiumCommon, stage, layer, low));
      // A missing material still takes its place as null, so that the index of each layer stays
      // the same.
      Ptr<Material> material = listSkyBoxMtrl[stage].emplace_back(source ? MakePtr<Material>(*source) : nullptr);
      if (!material) continue;
      material->SetTexture(isLowQuality() ? Material::kMainTexture : "_FTex1", picture(stage));
      if (!isLowQuality()) material->SetTexture("_FTex2", picture(stage + 1));
    }
  }
}

void StadiumManager::LoadLensFlares() {
  if (isLowQuality() || !StadiumParent()) return;
  auto make = [](const std::string& path) {
    // A path of 0 in the table stands for no flare.
    return path == "0" ? nullptr : Instantiate(Load<Object>(path), StadiumParent());
  };
  lensDay = make(stadiumData->lensFlareData.path_day);
  lensNight = make(stadiumData->lensFlareData.path_night);
  ActiveLensFlare(stadiumData->isDome ? stadiumData->lensFlareData.changeInning : 1);
}

bool StadiumManager::SetStadiumView() {
  listBlendColor.clear();
  hashStadiumObject.Clear();
  IndexParts(*stadium);
  const StadiumOption* option = StadiumOptionTBL::GetData(stadiumData->uID, GameSetting::gQuality);
  if (!option) return false;
  for (const StadiumObject& object : option->objects) SetMaterials(object);
  if (const StadiumColor* colors = StadiumOptionColorTBL::GetData(stadiumData->uID, GameSetting::gQuality)) {
    listBlendColor = colors->colorData;
  }

  // Only a match in higher quality follows the inning; low quality has loaded just the first
  // time's sky pictures.
  if (isTool || isLowQuality()) {
    SetDayNightState(StadiumDayNightState::Day, false);
  } else {
    SetDugouts();
    SetInningDayNight(Instance::gameMgr->gameInfo.inning());
  }
  return true;
}

void StadiumManager::IndexParts(Object& parent) {
  for (Object* part : parent.children()) {
    auto isNamed = [&](std::string_view word) { return part->name.find(word) != std::string::npos; };
    // This skips the children too, so that parts of these screens can't be found by name.
    if (isNamed("Display_3DUI") || isNamed("Time_3DUI")) continue;
    // Names may repeat; a parent is entered before its children, and the first one met is kept.
    if (!hashStadiumObject.Contains(part->name)) hashStadiumObject.Add(part->name, part);
    IndexParts(*part);
  }
}

void StadiumManager::SetMaterials(const StadiumObject& option) {
  Ref<Object> part = hashStadiumObject.Get(option.szObject);
  if (part && option.szObject == kSkyPart) skybox = part;
  Ref<MeshRenderer> renderer = part && part != skybox ? part->Get<MeshRenderer>() : nullptr;
  if (!renderer || option.materials.empty()) return;

  // Has the option's length, not the renderer's; a slot without a material stays null.
  std::vector<Ptr<Material>> materials(option.materials.size());
  for (size_t slot = 0; slot < std::min(materials.size(), renderer->materials.size()); ++slot) {
    const StadiumMaterial& entry = option.materials[slot];
    Ptr<Material> source = entry.szMaterial == StadiumMaterial::kNone ? nullptr : Load<Material>(entry.szMaterial);
    if (!source) continue;
    // Works on a copy, so that the changes below don't reach the loaded asset.
    Material& material = *(materials[slot] = MakePtr<Material>(*source));
    const ShaderData* shader = ShaderTBL::GetData(material.shader);
    if (!shader) continue;
    // The colour belongs to the whole material, so only the first texture's counts.
    if (!entry.textures.empty()) material.SetColor(shader->textureColorName, entry.textures.front().color);
    // Names and textures pair up by place; with three textures and two names, the third is
    // ignored.
    for (size_t i = 0; i < std::min(entry.textures.size(), shader->textureName.size()); ++i) {
      material.SetTexture(shader->textureName[i], LoadTexture(entry.textures[i].szTexture));
      material.SetTextureScale(shader->textureName[i], entry.textures[i].ptTiling);
      material.SetTextureOffset(shader->textureName[i], entry.textures[i].ptOffset);
    }
    for (size_t i = 0; i < std::min(entry.fValue.size(), shader->valueName.size()); ++i) {
      material.SetFloat(shader->valueName[i], entry.fValue[i]);
    }
  }
  renderer->materials = std::move(materials);
}
