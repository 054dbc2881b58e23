/*
 * Loads the meshes, materials, textures and animator controllers of the players into maps and
 * hands them out by name. Parts are loaded by id: the table row gives the mesh, and the current
 * graphics quality selects the option that names the materials and textures. Meshes, materials and
 * most textures go through LoadInto, while back numbers and animators fill their maps with rules
 * of their own. The Get functions only read the maps, so whatever a model needs has to be loaded
 * before it is built.
 */
#include "match/actors/ResourceCacheManager.h"

#include "app/assets/AssetLoader.h"
#include "app/frame/GameSetting.h"
#include "cards/equipment/EquipSetEffectTBL.h"
#include "cards/equipment/TeamUniformTBL.h"
#include "cards/tables/PlayerPartsTBL.h"
#include "engine/anim/AnimatorController.h"
#include "engine/draw/Material.h"
#include "engine/draw/Texture.h"

namespace {

constexpr std::string_view kMeshFolder = "Player/Item/", kMaterialFolder = "Player/Materials/";
constexpr std::string_view kSpecialMotionFolder = "Animator/PlayerSpecial/";
constexpr std::string_view kNone = "0";

GAME_ENUM(Family, int, Face, Parts, Team)

Family FamilyOf(PlayerEquipParts slot) {
  using enum PlayerEquipParts;
  // The family names the subfolder of a part's mesh and textures. Slots that are neither the face
  // nor listed here count as Parts.
  if (slot == face) return Family::Face;
  return Contains(std::array{head, body, pants, UnUsed, C_body, C_footGuard}, slot) ? Family::Team : Family::Parts;
}

/// Faces have one picture for all qualities.
std::string TextureFolder(Family family, std::string_view folder) {
  std::string quality = family == Family::Face ? "" : ResourceCacheManager::GetOptionEndofWord();
  // For example, the Parts family with folder "00_normal" and quality index 1 gives
  // "Player/Texture/Parts/00_normal/02_M/". The slash is added only where the table's folder lacks
  // one.
  return Format("Player/Texture/{0}/{1}{2}{3}", NameOf(family), folder, folder.ends_with('/') ? "" : "/", quality);
}

template <class Asset>
Asset Cached(const std::map<std::string, Asset>& cache, std::string_view key) {
  auto found = cache.find(ToLower(key));
  return found == cache.end() ? Asset() : found->second;
}

template <class T, class Asset>
Asset LoadInto(std::map<std::string, Asset>& cache, std::string_view folder, std::string_view name) {
  // Tables write "0" for no asset, so this is not a failure and gives no warning.
  if (name.empty() || name == kNone) return {};
  // The key leaves out the folder. Two assets of one type with the same name in different folders
  // would share an entry, and the first one loaded would be returned for both.
  std::string key = AssetLoader::GetAssetName(name), path = AssetLoader::GetAssetPath(folder, name);
  if (Asset cached = Cached(cache, key)) return cached;
  Asset asset = AssetLoader::LoadAsset<T>(path);
  // A failed load is not stored, so the next request tries again and warns again.
  if (asset) cache[ToLower(key)] = asset;
  if (!asset) Log::Warning("the players' asset {0} is missing", path);
  return asset;
}

std::string FallbackMotion(bool bBatter, int hand, std::string_view ownName) {
  constexpr std::array<std::string_view, 6> batting{"B00000001", "B00000002", "B00000001",
                                                    "B00000002", "B00000001", "B00000002"};
  constexpr std::array<std::string_view, 6> pitching{"", "P11000001", "P11000002", "P_L", "P11000004", "P11000005"};
  // A pitcher with hand 3 gets "Animator/PlayerSpecial/P_1/P_L". Hand 0 has an empty entry for
  // pitchers, so the motion's own name is looked for in the P_1 folder instead.
  std::string_view name = AtOrEmpty(bBatter ? batting : pitching, hand);
  return Format("{0}{1}/{2}", kSpecialMotionFolder, bBatter ? "B_1" : "P_1", name.empty() ? ownName : name);
}

}  // namespace

void ResourceCacheManager::Destroy() {
  hashMesh.clear();
  hashMtrl.clear();
  hashTexture.clear();
  hashSpecialMotion.clear();
  // The list must go with the maps, or the next LoadParts would also load the parts of the
  // previous match.
  listUseParts.clear();
}

std::string ResourceCacheManager::GetOptionEndofWord() {
  constexpr std::array kFolders{"01_H/", "02_M/", "03_L/"};
  return At(kFolders, ToInt(GameSetting::gQuality));
}

void ResourceCacheManager::LoadForceResource_MyPlayer() {
  LoadMaterial(kMaterialFolder, "SHD_00_NAME");
  LoadMaterial(kMaterialFolder, "SHD_00_NUMBER");
  for (int number = 1; number <= 6; ++number) LoadMaterial(kMaterialFolder, Format("SHD_0{0}", number));
  // Uniforms come in 2 x 5 meshes and pants in 2 x 2, such as "Team/IT_uniform_F_A" and
  // "Team/IT_pants_N_B".
  for (std::string_view build : {"F", "N"}) {
    for (std::string_view cut : {"A", "B", "C", "D", "E"}) {
      LoadMesh(kMeshFolder, Format("Team/IT_uniform_{0}_{1}", build, cut));
    }
    for (std::string_view cut : {"A", "B"}) LoadMesh(kMeshFolder, Format("Team/IT_pants_{0}_{1}", build, cut));
  }
}

void ResourceCacheManager::LoadParts() {
  for (int partsID : listUseParts) LoadParts_PartsID(partsID);
}

// Loads the parts at once and leaves listUseParts alone, unlike PreLoadPlayerDefaultParts, which
// only notes the ids for LoadParts.
void ResourceCacheManager::LoadParts_Add(bool useUnderShirts, const EquipList& equipList) {
  for (int place = 0; place < Count(equipList); ++place) {
    if (!IsCovered(useUnderShirts, place)) LoadParts_PartsID(equipList[place]);
  }
}

void ResourceCacheManager::LoadParts_PartsID(int partsID) {
  const auto* part = PlayerDefinePartsItemTBL::GetData(partsID);
  // An id that the table doesn't know is skipped, so one bad entry doesn't stop the rest of a
  // list.
  if (!part) return;
  LoadPartsMesh(*part);
  // Building a part reads the option of the quality set at that moment. If the quality changes
  // after loading, the names it asks for may not be in the maps.
  LoadPartsMaterial(*part, ToInt(GameSetting::gQuality));
  LoadPartsTexture(*part, ToInt(GameSetting::gQuality));
}

void ResourceCacheManager::LoadPartsMesh(const PartsItemData& part) {
  LoadMesh(Format("{0}{1}", kMeshFolder, NameOf(FamilyOf(part.eType))), part.szMesh);
}

void ResourceCacheManager::LoadPartsMaterial(const PartsItemData& part, int quality) {
  const PartsItemOption& option = At(part.option, quality);
  LoadMaterial(kMaterialFolder, option.szMaterial1);
  LoadMaterial(kMaterialFolder, option.szMaterial2);
}

void ResourceCacheManager::LoadPartsTexture(const PartsItemData& part, int quality) {
  const PartsItemOption& option = At(part.option, quality);
  Family family = FamilyOf(part.eType);
  // Normal maps and cube maps share the "00_normal" folder, whereas the two main textures take
  // their folder from the option, except for faces.
  for (const auto& name : {option.szNormal1, option.szNormal2, option.szCube1, option.szCube2}) {
    LoadTexture(TextureFolder(family, "00_normal"), name);
  }
  LoadTexture(TextureFolder(family, family == Family::Face ? "01_texture" : option.szTexture1Path), option.szTexture1);
  LoadTexture(TextureFolder(family, family == Family::Face ? "01_texture" : option.szTexture2Path), option.szTexture2);
}

Ref<Object> ResourceCacheManager::LoadMesh(std::string_view folder, std::string_view name) {
  return LoadInto<Object>(hashMesh, folder, name);
}

Ptr<Material> ResourceCacheManager::LoadMaterial(std::string_view folder, std::string_view name) {
  return LoadInto<Material>(hashMtrl, folder, name);
}

Ptr<Texture> ResourceCacheManager::LoadTexture(std::string_view folder, std::string_view name) {
  return LoadInto<Texture>(hashTexture, folder, name);
}

void ResourceCacheManager::LoadBackNumber(int uniformID) {
  const auto* uniform = TeamUniformTBL::Find(uniformID);
  if (!uniform) return;
  std::string folder = Format("{0}{1}", kBackNumberFolder, uniform->fontType);
  for (const auto& path : AssetLoader::LoadAllAssets(folder)) {
    std::string name = ToLower(AssetLoader::GetAssetName(path));
    if (name.find("bnm") == name.npos) continue;
    // Unlike other textures, digits are stored under folder and name, so GetTexture needs both,
    // joined by a slash. That keeps equal file names of different fonts apart.
    hashTexture.emplace(ToLower(folder) + "/" + name, AssetLoader::LoadAsset<Texture>(folder, name));
  }
}

void ResourceCacheManager::LoadSetEffect(const EquipSetEffectData& effect) {
  // The first effect stored for a part wins. A later one for the same part is ignored, and its
  // texture isn't loaded either.
  if (!setItemEffData.emplace(effect.partsUID, EquipSetEffectTBL::Keep(&effect)).second) return;
  LoadTexture("Player/Texture/Parts/setitem/", effect.itemEffectTexture);
}

Ptr<AnimatorController> ResourceCacheManager::LoadAnimator(const std::string& motion, bool bBatter, int hand) {
  if (motion.empty()) return {};
  // The entry is made before loading, so a motion that can't be found stays in the map as null and
  // isn't searched for again. The hand isn't part of the key: the first caller's hand decides the
  // fallback.
  auto [entry, isNew] = hashSpecialMotion.try_emplace(ToLower(motion));
  auto& controller = entry->second;
  if (!isNew) return controller;
  controller = AssetLoader::LoadAsset<AnimatorController>(Format("{0}{1}", kSpecialMotionFolder, motion));
  if (!controller) {
    std::string fallback = FallbackMotion(bBatter, hand, AssetLoader::GetAssetName(motion));
    controller = AssetLoader::LoadAsset<AnimatorController>(fallback);
  }
  return controller;
}

void ResourceCacheManager::LoadPlayerAnimator(const PlayerPartsData& parts, bool bBatter) {
  for (const auto& motion : {parts.szMotion_B_L, parts.szMotion_B_R, parts.szMotion_P}) LoadAnimator(motion, bBatter);
}

void ResourceCacheManager::LoadAnimator_MyPlayer(bool isSpecial, const std::string& aniID) {
  // Shares the map with LoadAnimator, so GetSpecialMotion finds these too. An id that is already
  // there is kept, whichever folder it came from, and there is no fallback motion.
  auto [entry, isNew] = hashSpecialMotion.try_emplace(ToLower(aniID));
  if (!isNew) return;
  std::string_view folder = isSpecial ? kSpecialMotionFolder : "Animator/MyPlayer/";
  entry->second = AssetLoader::LoadAsset<AnimatorController>(Format("{0}{1}", folder, aniID));
}

Ref<Object> ResourceCacheManager::GetMesh(std::string_view name) const { return Cached(hashMesh, name); }

Ptr<Texture> ResourceCacheManager::GetTexture(std::string_view key) const { return Cached(hashTexture, key); }

Ptr<Material> ResourceCacheManager::GetMaterial(std::string_view name, std::string_view newName) const {
  Ptr<Material> cached = Cached(hashMtrl, name);
  if (!cached) return {};
  // Callers set textures and colors on the result. Without the copy, these changes would show on
  // every model that uses the cached material.
  auto copy = MakePtr<Material>(*cached);
  copy->name = newName.empty() ? name : newName;
  return copy;
}

Ptr<AnimatorController> ResourceCacheManager::GetSpecialMotion(std::string_view motion) const {
  return Cached(hashSpecialMotion, motion);
}
